import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** The seller notices nothing of a renewed token, and is told when the session itself is over. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.gets('/user/profile');
  const registrations = seller.callsTo('/register');

  marketplace.next({path: '/user/profile', status: 471, body: {scenario: 'INVALID_TOKEN'}});
  await seller.reloads();
  await seller.gets('/user/profile', 2);
  assert.equal(seller.callsTo('/register'), registrations + 1);
  await seller.sees('Orders');

  marketplace.next({path: '/user/profile', status: 471, body: {scenario: 'INVALID_SESSION'}});
  await seller.reloads();
  await seller.sees('You have been logged out. Please log in again.');
  await seller.sees('Log In');
};
