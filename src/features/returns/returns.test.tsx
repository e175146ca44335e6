import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {openRoute} from '@test/renderFeature';
import {type RootParams} from '@/routes';
import {flagStore} from '@/runtime/stores';
import {readArrivingReturn} from './list/readArrivingReturn';

const locations = '/user/location/pickup';

/** The returns of a seller to whom the marketplace's own courier comes. */
async function openReturns(account = 'demo', plan?: Parameters<Marketplace['next']>[0]) {
  const marketplace = await openMarketplace(account);
  flagStore.setState(({keys}) => ({keys: {...keys, enableNewOfsRecallApp: true}}));
  if (plan) marketplace.next(plan);
  await openRoute('Returns');
  return marketplace;
}

type Marketplace = Awaited<ReturnType<typeof openMarketplace>>;

const pressWarehouse = async (now: string, next: string) => {
  fireEvent.press(await screen.findByLabelText(`${now}, warehouse selected`));
  await press(next);
};

const banner = (total: number) => screen.findByText(`Expected Trundo returns: ${total}.`);

test('a warehouse chosen while the list loads shows its own parcels, and only them', async () => {
  let answer = () => {};
  const after = new Promise<void>(resolve => (answer = resolve));
  await openReturns('demo', {path: 'Post_returns_getReturnsData', after});
  await pressWarehouse('Peenya Godown', 'Jayanagar Shop');
  await banner(1);
  await act(async () => answer());
  await banner(1);
});

test('at the next visit the parcels wait for no answer about the warehouses', async () => {
  const {next} = await openReturns();
  await banner(6);
  screen.unmount();
  next({path: locations, delay: 60_000, times: 9});
  next({path: 'Post_returns_getReturnsData', body: {data: {returnsData: {total_count: 4}}}});
  await openRoute('Returns');
  await banner(4);
});

test('after the warehouses failed to come, "RETRY" brings them and their parcels', async () => {
  await openReturns('demo', {path: locations, status: 500});
  fireEvent.press(await screen.findByText('RETRY'));
  await banner(6);
});

test.each([undefined, {data: 'x'}])(
  'a link to a return that nobody knows, with %j, leads to the lists',
  async params => {
    await openMarketplace('demo');
    await openRoute('Returns', {screen: 'ReturnDetails', params} as RootParams['Returns']);
    await screen.findByRole('tab', {name: 'COMPLETED'});
  },
);

test('a seller without a warehouse waits for nothing', async () => {
  const {calls} = await openReturns('demo', {path: locations, body: {locations: []}});
  await waitFor(() => expect(calls.some(({path}) => path === locations)).toBe(true));
  await screen.findByText('No items found.');
});

test('the search looks where the seller was', async () => {
  const {calls} = await openReturns();
  const lastStatus = () => calls.findLast(({path}) => path === '/returns')?.query;

  fireEvent.press(screen.getByRole('tab', {name: 'COMPLETED'}));
  fireEvent.press(screen.getByLabelText('Search returns'));
  const field = await screen.findByPlaceholderText('Return/item/Tracking Id');
  fireEvent.changeText(field, 'RT5220');
  fireEvent(field, 'submitEditing');
  await waitFor(() =>
    expect(lastStatus()).toMatchObject({search_term: 'RT5220', return_status: 'COMPLETED'}),
  );
});

test.each([
  [{return_actions: 'wait_exchange'}, {request_type: 'Exchange'}],
  [{return_actions: 'something_new'}, {request_type: '-'}],
  [{return_type: 'courier_return'}, {return_type: 'Courier Return'}],
  [{return_reason: 'size_issue'}, {return_reason: 'Size Issue'}],
  [
    {requested_date: '2024-03-05T14:30:00+05:30'},
    {requested_date_display: '5 Mar 2024, 2:30\u00a0PM'},
  ],
  [{requested_date: ''}, {requested_date_display: '-'}],
])('%j reads %j', (row, texts) => expect(readArrivingReturn(row as never)).toMatchObject(texts));
