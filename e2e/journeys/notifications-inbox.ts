import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/**
 * 25 notifications come in pages of 10, lead on, and count as read once the seller has left. From what one
 * leads to, a link home ends at home's address.
 */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await seller.opens('/notifications');
  await seller.sees('25 Items');

  await seller.presses('Pickups in January');
  await seller.sees('There are none on Republic Day, 26 January.');
  await seller.scrollsTo('Welcome to the seller app');
  await seller.sees("That's it for now.");
  assert.equal(seller.callsTo('/notification'), 3);

  await seller.presses('Your payments');
  await seller.isAt('/payments');
  await seller.goesBack();
  await seller.sees('Your payments');
  assert.equal(seller.callsTo('/mark_all_read'), 0);
  await seller.presses('Back-Icon');
  await seller.isAt('/homepage');
  assert.equal(seller.callsTo('/mark_all_read'), 1);

  const action_link = 'ovsellerapp://performance/detail/FOR_YOU';
  const notice = {notification_id: '1', notification_title: 'Your week', action_link};
  marketplace.next({path: '/notification', body: {count: 1, total: 1, notifications: [notice]}});
  const insights = [{title: 'All is well', action_link: 'ovsellerapp://homepage'}];
  const widgets = [{widget_type: 'PERSONALIZED_INSIGHTS', title: 'For you', insights}];
  marketplace.next({path: '/FOR_YOU', body: {page_title: 'Your week', containers: [{widgets}]}});
  await seller.presses('Notifications');
  await seller.presses('Your week');
  await seller.presses('All is well');
  await seller.isAt('/homepage');
};
