import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {openRoute} from '@test/renderFeature';
import {type RootParams} from '@/routes';
import {openURL} from '@/runtime/links';
import {getTotalOrderCount} from './home/CurrentOrders';
import {getScreen} from './home/getScreen';

type Plan = Parameters<Awaited<ReturnType<typeof openMarketplace>>['next']>[0];

async function open(params: RootParams['SmartOrders'], plan?: Plan) {
  const marketplace = await openMarketplace('smart');
  if (plan) marketplace.next(plan);
  await openRoute('SmartOrders', params);
  return marketplace;
}

const urgent = {screen: 'SmartUrgentPendingOrders', params: {warehouseId: 'LOC1'}} as const;

test('two shipments of one order are two rows', async () => {
  await open(urgent);
  await screen.findByText('OI77100021');
  screen.getByText('OI77100031');
  expect(screen.getAllByText('OD7710002')).toHaveLength(2);
});

test('after a pull the chosen item of one order is not looked for in another', async () => {
  const {next} = await open(urgent);
  fireEvent.press(await screen.findByText('Item 3'));
  const order_items = [{order_id: 'OD1', order_item_id: 'OI1'}];
  next({path: '/orders/smart/urgentpending/ALL', body: {entity: {data: [{order_items}]}}});
  await act(async () => screen.UNSAFE_getByType(FlatList).props.onRefresh());
  await screen.findByText('OI1');
});

test.each(['../../user/logout', 'a/./b', 'x?y=1', 'made up'])(
  'a link with the filter %s opens the list and calls nothing else',
  async filter => {
    const {calls} = await open({screen: 'SmartAlertOrders', params: {filter}});
    await screen.findByText('2 Orders');
    const paths = calls.map(({path}) => path).filter(path => path !== '/user/location/pickup');
    expect(paths.every(path => /^\/orders\/smart\/alert\/[\w%]*$/.test(path))).toBe(true);
    expect(calls.at(-1)?.headers.x_location_id).toBe('LOC1');
  },
);

test('a link to another filter of an open list shows that one', async () => {
  const {calls} = await open({screen: 'SmartAlertOrders', params: {filter: 'BREACHED'}});
  await screen.findByText('2 Orders');
  act(() => openURL('ovsellerapp://smart-orders/AlertOrders?filter=TO_BE_BREACHED'));
  await waitFor(() => expect(calls.at(-1)?.path).toBe('/orders/smart/alert/TO_BE_BREACHED'));
});

test('a warehouse chosen while the last one loads shows its own orders, and only them', async () => {
  let answer = () => {};
  const after = new Promise<void>(resolve => (answer = resolve));
  await open({screen: 'SmartOrdersHome'}, {path: '/orders/smart/currentOrders/all', after});
  fireEvent.press(await screen.findByLabelText('Peenya Godown, warehouse selected'));
  await act(async () => fireEvent.press(await screen.findByText('Jayanagar Shop')));
  await screen.findByText('9 Orders');
  await act(async () => answer());
  screen.getByText('9 Orders');
});

test('the next warehouse is asked for its numbers beside its alerts, not after them', async () => {
  const {calls, next} = await open({screen: 'SmartOrdersHome'});
  await screen.findByText('35 Orders');
  next({path: '/orders/smart/currentOrders', delay: 5_000});
  fireEvent.press(screen.getByLabelText('Peenya Godown, warehouse selected'));
  await press('Jayanagar Shop');
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(calls.filter(({path}) => path.endsWith('/currentOrders/all'))).toHaveLength(2);
});

test.each([
  ['/orders/smart/currentOrders', 'RETRY'],
  ['/orders/smart/currentOrders/all', 'RETRY'],
])('when %s fails the seller can ask again', async (path, button) => {
  await open({screen: 'SmartOrdersHome'}, {path, status: 500});
  fireEvent.press(await screen.findByText(button));
  await screen.findByText('35 Orders');
});

test('a partner is shown the parcels that are theirs, and gets a manifest', async () => {
  const {calls} = await open({...urgent, screen: 'SmartHandoverOrders'});
  await screen.findByText('9 Orders');
  expect(screen.queryByLabelText('Manifest Download')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('All Logistics Partners, vendor selected'));
  await act(async () => fireEvent.press(await screen.findByText('DECCAN')));
  await screen.findByLabelText('Manifest Download');
  const {vendor_group_codes} = JSON.parse(calls.at(-1)!.text);
  expect(vendor_group_codes).toEqual(['DECCAN']);
});

test('without a partner nobody waits for the list', async () => {
  const path = '/orders/smart/partnerList';
  await open({...urgent, screen: 'SmartHandoverOrders'}, {path, body: {data: []}});
  await screen.findByText('No items found.');
});

test.each([
  ['smart-orders/AlertOrders?filter=LATE', {screenName: 'SmartAlertOrders', filter: 'LATE'}],
  ['ovsellerapp://smart-orders/OpenOrders', {screenName: 'SmartOpenOrders', filter: undefined}],
  ['smart-orders/alertorders', undefined],
  [undefined, undefined],
])('the link %s leads to %j', (link, target) => expect(getScreen(link)).toEqual(target));

test('only headlines are counted, also those that come as texts', () => {
  const summary = (...counts: (string | number | undefined)[]) => ({
    key: 'open',
    orderStatus: counts.map(count => ({count})),
  });
  expect(getTotalOrderCount([summary('12', 7), summary(5), summary(undefined)])).toBe(17);
});
