import {screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import {type RootParams} from '@/routes';
import {navigationRef} from '@/runtime/links';

const open = (name: string, params?: object) =>
  openRoute('Orders', {screen: name, params} as RootParams['Orders']);

const harmful = '../../user/logout?a=1';
const harmless = '..%2F..%2Fuser%2Flogout%3Fa%3D1';

test.each([
  ['OrderTrack', {trackingID: harmful}, `/orders/tracking/${harmless}`, {}],
  [
    'OrderDetails',
    {shipmentID: harmful, status: 'A&b=c'},
    `/orders/shipment/${harmless}`,
    {status: 'A&b=c'},
  ],
  ['InvoiceDetails', {shipmentID: harmful}, `/orders/shipments/${harmless}/invoice_info`, {}],
])(
  'an id in a link to %s turns the call to no other address',
  async (name, params, path, query) => {
    const {calls} = await openMarketplace('demo');
    await open(name, params);
    await waitFor(() => expect(calls).toContainEqual(expect.objectContaining({path, query})));
  },
);

test.each([
  ['OrderDetails', {orderId: 'OD1'}, 'OrderSearch', {search_term: 'OD1'}],
  ['InvoiceDetails', {orderId: 'OD1'}, 'OrderSearch', {search_term: 'OD1'}],
  ['InvoiceDetails', undefined, 'OrdersHome', undefined],
  ['OrderTrack', undefined, 'OrdersHome', undefined],
])('a link to %s with %j leads to %s', async (name, params, target, targetParams) => {
  const {calls} = await openMarketplace('demo');
  await open(name, params);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(target));
  expect(navigationRef.getCurrentRoute()?.params).toEqual(targetParams);
  expect(calls.filter(({path}) => path.includes('undefined'))).toEqual([]);
});

test.each([
  ['OrderDetails', {shipmentID: 'SH1'}],
  ['InvoiceDetails', {shipmentID: 'SH1'}],
  ['OrderTrack', {trackingID: 'TRK1'}],
])('a link to %s of an order that nobody knows has a way on', async (name, params) => {
  await openMarketplace('demo');
  await open(name, params);
  await press('VIEW ORDERS');
  await screen.findByText(/^\d+ Orders$/);
});

test('a search that opens with a term asks for it once', async () => {
  const {calls} = await openMarketplace('demo');
  await open('OrderSearch', {search_term: 'OD4310001'});
  await screen.findByText('OD4310001');
  expect(calls.filter(({path}) => path === '/orders/search_by_id')).toHaveLength(1);
});

test('a link to another shipment never shows the history of the first', async () => {
  await openMarketplace('demo');
  await open('OrderTrack', {trackingID: 'TRK98032'});
  await screen.findByText('Delivered to Fatima Sheikh');

  const params = {trackingID: 'TRK98033'};
  await goTo('Orders', {screen: 'OrderTrack', params});
  expect(screen.queryByText('Delivered to Fatima Sheikh')).not.toBeOnTheScreen();
  await screen.findByText('Delivered to Anitha Reddy');
  screen.getByText('Tracking ID: TRK98033');
});
