import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo', 'wrong');
  await seller.sees('Incorrect username or password');

  await seller.types('Seller@1', {into: 'Enter password'});
  await seller.presses('LOG IN');
  await seller.sees('Orders');

  // The app ends on a web page that is signed in.
  await seller.opens('/profile');
  await seller.page.locator('iframe').contentFrame().getByText('Signed in as').waitFor();
  await seller.opens('/');
  await seller.presses('More');
  await seller.presses('Logout');
  await seller.sees('Are you sure you want to logout?');
  await seller.page.getByRole('button', {name: 'Logout'}).last().click();
  await seller.sees('Log In');
  assert.equal(await seller.page.evaluate(() => document.cookie), '');
  await seller.reloads();

  // Nothing of the seller is left for whoever uses the phone next.
  const nextCall = seller.page.waitForRequest(request => request.url().includes('eligibility'));
  await seller.types('hyper', {into: 'Enter your username'});
  await seller.presses('NEXT');
  const headers = (await nextCall).headers();
  assert.deepEqual([headers.session_id, headers.x_seller_id], [undefined, undefined]);
};
