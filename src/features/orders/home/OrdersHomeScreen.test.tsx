import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';
import {navigationRef} from '@/runtime/links';
import {showToast} from '@/ui/overlays';
import {tabNamed} from './choices';

const toast = jest.mocked(showToast);
const toasts = () => toast.mock.calls.map(([text]) => text);
beforeEach(() => toast.mockClear());

async function openHome(account = 'demo') {
  const marketplace = await openMarketplace(account);
  await openRoute('Orders');
  await screen.findByText(/^\d+ Orders$/);
  return {
    marketplace,
    callsTo: (ending: string) => marketplace.calls.filter(({path}) => path.endsWith(ending)),
  };
}

const pressManifest = () => fireEvent.press(screen.getByLabelText('Download manifest'));

test.each([
  [undefined, 'PENDING'],
  ['ship', 'SHIP'],
  ['ARCHIVE', 'ARCHIVE'],
  ['COMPLETED', 'ON_HOLD'],
])('the link to the tab %s opens %s', (name, key) => expect(tabNamed(name)).toBe(key));

test('a link to another tab takes the seller there', async () => {
  await openHome();
  const params = {tab: 'ship'};
  await goTo('Orders', {screen: 'OrdersHome', params});
  await screen.findByText('4 Orders');
});

test('a link to the tab that the last one named leads there again, in its own order', async () => {
  const {marketplace} = await openHome();
  const follow = (params: {tab: string; sort_by?: string}) =>
    goTo('Orders', {screen: 'OrdersHome', params});
  await follow({tab: 'ship'});
  await screen.findByText('4 Orders');
  fireEvent.press(screen.getAllByText('COMPLETED')[0]);
  await waitFor(() => expect(screen.queryByText('4 Orders')).not.toBeOnTheScreen());
  await follow({tab: 'ship', sort_by: 'DISPATCH_BY_DATE'});
  await screen.findByText('4 Orders');
  const query = expect.objectContaining({status: 'SHIP', sort_order: 'ASC'});
  expect(marketplace.calls).toContainEqual(expect.objectContaining({query}));
});

test('returns stand beside the orders', async () => {
  await openHome();
  fireEvent.press(screen.getByText('Returns'));
  await screen.findByText('Return/item/Tracking id');
  expect(screen.queryByText(/^\d+ Orders$/)).not.toBeOnTheScreen();
});

test('dispatching twice in a hurry sends one call; refused, only the failure shows', async () => {
  const {marketplace, callsTo} = await openHome();
  const [button] = screen.getAllByText('DISPATCH');
  marketplace.next({path: 'mark_rts', status: 400, body: {message: 'The buyer has cancelled it'}});
  fireEvent.press(button);
  await waitFor(() => expect(toasts()).toEqual(['The buyer has cancelled it']));

  toast.mockClear();
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(toasts()).toEqual(['Shipment is marked at Ready to Ship']));
  expect(callsTo('mark_rts')).toHaveLength(2);

  await goTo('Orders', {screen: 'OrderDetails', params: {shipmentID: 'SH7001'}});
  fireEvent.press(await screen.findByText('CANCEL'));
  // The line brings the order anew much later.
  marketplace.next({path: '/orders/shipment/SH7001', delay: 60_000, times: 9});
  fireEvent.press(await screen.findByText('Product is damaged'));
  await waitFor(() => expect(screen.queryByText('CANCEL')).not.toBeOnTheScreen());
});

test('parcels are dispatched faster than the line brings the list: no card offers it twice', async () => {
  const {marketplace} = await openHome();
  const shipments = ['SH1', 'SH2', 'SH3', 'SH4'].map(shipment_id => ({
    shipment_id,
    shipment_actions: ['dispatch'],
  }));
  marketplace.next({path: '/orders/search', body: {shipments, total_count: 4}});
  marketplace.next({path: '/orders/search', delay: 60_000, times: 9});
  marketplace.next({path: 'mark_rts', body: {}, times: 4});
  await goTo('Orders', {screen: 'OrdersHome', params: {tab: 'SHIP'}});
  await screen.findByText('4 Orders');
  for (let left = 4; left > 0; left--) {
    expect(screen.getAllByText('DISPATCH')).toHaveLength(left);
    fireEvent.press(screen.getAllByText('DISPATCH')[0]);
    await waitFor(() => expect(screen.queryAllByText('DISPATCH')).toHaveLength(left - 1));
  }
});

test('a packed order can be printed and dispatched before the line brings the list', async () => {
  const {marketplace} = await openHome();
  const offered = () => screen.queryAllByText('PRINT LABEL').length;
  const before = offered();
  marketplace.next({path: '/orders/search', delay: 60_000, times: 9});
  await goTo('Orders', {screen: 'InvoiceDetails', params: {shipmentID: 'SH7006'}});
  for (const label of [
    'Length (in cms)',
    'Breadth (in cms)',
    'Height (in cms)',
    'Weight (in kgs)',
  ]) {
    fireEvent.changeText(await screen.findByLabelText(label), '1');
  }
  fireEvent.press(await screen.findByRole('button', {name: 'Create Label', busy: false}));
  await waitFor(() => expect(toasts()).toEqual(['Invoice created successfully']));
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(offered()).toBe(before + 1));
});

test('an order that could not be read again is made up for on the way back', async () => {
  const {marketplace} = await openHome();
  const params = {shipmentID: 'SH7004'};
  await goTo('Orders', {screen: 'OrderDetails', params});
  await screen.findByText('Packed');
  marketplace.next({path: '/orders/shipment/SH7004', status: 500});
  fireEvent.press(screen.getByText('DISPATCH'));
  await screen.findByText('Could not refresh.');
  expect(screen.queryByText('DISPATCH')).not.toBeOnTheScreen();
  await goTo('Orders', {screen: 'OrderSearch'});
  await act(async () => navigationRef.goBack());
  await screen.findByText('Ready to Ship');
  expect(screen.queryByText('Could not refresh.')).not.toBeOnTheScreen();
});

test("on a slow line the list beneath shows what an order's own page has told", async () => {
  const {marketplace} = await openHome();
  const offered = screen.getAllByText('DISPATCH').length;
  marketplace.next({path: '/orders/search', delay: 60_000, times: 9});
  const done = {shipment_id: 'SH7004', shipment_type_display: 'Handed over', shipment_actions: []};
  marketplace.next({path: '/orders/shipment/SH7004', body: done});
  await goTo('Orders', {screen: 'OrderDetails', params: {shipmentID: 'SH7004'}});
  await screen.findByText('Handed over');
  await act(async () => navigationRef.goBack());
  expect(screen.queryAllByText('DISPATCH')).toHaveLength(offered - 1);
});

test('vendors are asked for again once the orders have changed', async () => {
  const {callsTo} = await openHome();
  const vendorCalls = () => callsTo('/orders/pickup_vendors').length;
  const pressAndLeave = async () => {
    pressManifest();
    await screen.findByText('Select Vendor');
    fireEvent.press(screen.getByText('Cancel'));
    await waitFor(() => expect(screen.queryByText('Select Vendor')).not.toBeOnTheScreen());
  };

  await pressAndLeave();
  await pressAndLeave();
  expect(vendorCalls()).toBe(1);

  fireEvent.press(screen.getAllByText('DISPATCH')[0]);
  await waitFor(() => expect(toasts()).toHaveLength(1));
  // Screens hear of a change once the seller has.
  await act(() => jest.advanceTimersByTimeAsync(0));
  await pressAndLeave();
  expect(vendorCalls()).toBe(2);

  await goTo('Orders', {screen: 'OrderSearch'});
  act(() => navigationRef.goBack());
  await pressAndLeave();
  expect(vendorCalls()).toBe(3);
});

test('a press on the manifest always says something', async () => {
  const {marketplace, callsTo} = await openHome('onboarding');
  marketplace.next({path: '/orders/pickup_vendors', status: 500});
  pressManifest();
  await waitFor(() => expect(toasts()).toEqual(['Failed to download Manifest file']));
  pressManifest();
  await screen.findByText('Orders not ready to ship. Please try after some time.');
  pressManifest();
  expect(toasts()).toContain('No vendors to select');
  expect(callsTo('/orders/pickup_vendors')).toHaveLength(2);
});
