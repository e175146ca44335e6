/*
 * Opens the order tracking screen on a record whose histories are a string instead of a list, and
 * checks that the failure stays with that record. One test recovers through RETRY, the other by
 * moving on to a second record.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';

test('a record that cannot be drawn leaves the way back, and is drawn once it can be', async () => {
  // React logs an error that a boundary catches; the silent mock keeps the expected one out of the
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  const marketplace = await openMarketplace('demo');
  const path = '/orders/tracking/T1';
  marketplace.next({path, body: {tracking_histories: 'none'}});
  await openRoute('Orders', {screen: 'OrderTrack', params: {trackingID: 'T1'}});
  await screen.findByText('This page could not be shown.');

  // The sound record is queued before the press, so that it is there when the retry asks.
  marketplace.next({path, body: {tracking_histories: [{city: 'Pune'}]}});
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('Pune');
});

test('what could not be drawn of one record stands in the way of no other', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: '/orders/tracking/T1', body: {tracking_histories: 'none'}});
  marketplace.next({path: '/orders/tracking/T2', body: {tracking_histories: [{city: 'Pune'}]}});
  await openRoute('Orders', {screen: 'OrderTrack', params: {trackingID: 'T1'}});
  await screen.findByText('This page could not be shown.');
  const params = {trackingID: 'T2'};
  // Only the params change, from T1 to T2; ScreenNet hands them to its boundary as `about`.
  await goTo('Orders', {screen: 'OrderTrack', params, pop: true});
  await screen.findByText('Pune');
});
