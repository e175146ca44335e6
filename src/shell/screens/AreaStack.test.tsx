import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

test('a record that cannot be drawn leaves the way back, and is drawn once it can be', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const marketplace = await openMarketplace('demo');
  const path = '/orders/tracking/T1';
  marketplace.next({path, body: {tracking_histories: 'none'}});
  await openRoute('Orders', {screen: 'OrderTrack', params: {trackingID: 'T1'}});
  await screen.findByText('This page could not be shown.');

  marketplace.next({path, body: {tracking_histories: [{city: 'Pune'}]}});
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('Pune');
});
