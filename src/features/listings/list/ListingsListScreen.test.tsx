import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {type PlannedAnswer} from '@sandbox/plannedAnswers';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import {asyncStore} from '@/platform/asyncStore';
import {fetchBulkActions, fetchListing} from '@/kits/listings';
import {fetchWarehouses} from '@/kits/pickupLocations';
import {priceInsights} from '@/kits/recommendations/price/priceInsights';
import {type ListingsScreens} from '@/routes';
import {navigationRef} from '@/runtime/links';
import {rupees} from '@/ui/format';
import {showToast} from '@/ui/overlays';
import {performAction} from '../details/requests';

async function openList(
  params?: ListingsScreens['ListingsList'],
  plan?: PlannedAnswer,
  account = 'demo',
) {
  const marketplace = await openMarketplace(account);
  if (plan) marketplace.next(plan);
  await openRoute('Listings', {screen: 'ListingsList', params});
  await waitFor(() => expect(searches()).toHaveLength(1));
  return {marketplace, searches};

  function searches() {
    const calls = marketplace.calls.filter(({path}) => path === '/listings/search');
    return calls.map(({text}) => JSON.parse(text));
  }
}

const openTab = async (name: string) => fireEvent.press(await screen.findByRole('tab', {name}));
const pressCard = async (event: 'press' | 'longPress', title: string) => {
  const card = await screen.findByText(title);
  await act(async () => void fireEvent(card, event));
};

test('a list opened by a link filters as the link says, and has no say in the path it asks', async () => {
  const {marketplace, searches} = await openList({
    status: '../orders',
    preSelectedFilters: '{"brand": ["Chulha"]}',
  });
  expect(searches()).toEqual([
    expect.objectContaining({pageNo: 0, pageSize: 10, searchFilter: {brand: ['Chulha']}}),
  ]);
  await waitFor(() =>
    expect(marketplace.calls.map(({path}) => path)).toContain('/listings/filter/..%2Forders'),
  );
});

test('a list without a title of its own is named for its status, in words', async () => {
  await openList({status: 'INACTIVATED_BY_ORVANTA'});
  await screen.findByText('BLOCKED Listings');
});

test('a list opened over another one starts without its filters', async () => {
  const {searches} = await openList({status: 'ACTIVE'});
  fireEvent.press(await screen.findByText('Out of stock'));
  await waitFor(() => expect(searches()).toHaveLength(2));
  await goTo('Listings', {screen: 'ListingsList', params: {status: 'INACTIVE'}});
  await waitFor(() => expect(searches().at(-1).status).toBe('INACTIVE'));
  expect(searches().at(-1).searchFilter).toEqual({});
});

test('of two recommended prices, the one beside the pressed button is sent', async () => {
  const {marketplace} = await openList();
  marketplace.next({path: '/recommendation', body: {}});
  const [, second] = await screen.findAllByText('Apply');
  await act(async () => {
    fireEvent.press(second);
    fireEvent.press(second);
  });
  await waitFor(() =>
    expect(showToast).toHaveBeenCalledWith(expect.stringContaining('Recommendation Applied')),
  );
  const sent = marketplace.calls.filter(({path}) => path.endsWith('/recommendation'));
  expect(sent.map(({text}) => JSON.parse(text).basicInfo.sellerPrice)).toEqual([395]);
});

test('a price applied to one listing does not keep that of the next from being applied', async () => {
  const {marketplace} = await openList();
  const answer = moment();
  marketplace.next({path: '/recommendation', after: answer.comes});
  const offered = await screen.findAllByText('Apply');
  const [first, , ofNextListing] = offered;
  marketplace.next({path: '/listings/search', delay: 60_000, times: 9});
  await act(async () => {
    fireEvent.press(first);
    fireEvent.press(ofNextListing);
  });
  const sent = () => marketplace.calls.filter(({path}) => path.endsWith('/recommendation'));
  await waitFor(() => expect(sent()).toHaveLength(2));
  // So that a late second tap does not apply the next one, which takes its place.
  expect(screen.getAllByRole('button', {name: /^Apply: /})[0]).toBeBusy();
  await act(async () => answer.come());
  // Both are offered no more, though the line brings the list much later; all others are.
  await waitFor(() => expect(screen.getAllByText('Apply').length).toBe(offered.length - 2));
});

test('picking a listing while the next page comes asks for no page twice', async () => {
  const {searches} = await openList();
  await pressCard('longPress', 'Steel Lunch Box (3 Tiers)');
  const reachEnd = () => screen.UNSAFE_getByType(FlatList).props.onEndReached();
  act(reachEnd);
  await pressCard('press', 'Steel Lunch Box (2 Tiers)');
  act(reachEnd);
  expect(screen.getByText('2')).toBeOnTheScreen();
  await waitFor(() => expect(searches().map(({pageNo}) => pageNo)).toEqual([0, 1]));
});

test('from beside the list, "Bulk Edit" leads to the listings that can be ticked', async () => {
  await openList({status: 'ACTIVE'});
  await openTab('Price Recommendations');
  fireEvent.press(screen.getByLabelText('More options'));
  await press('Bulk Edit');
  await waitFor(() => expect(screen.getByRole('tab', {name: 'All Listings'})).toBeSelected());
  await pressCard('press', 'Steel Lunch Box (3 Tiers)');
  expect(screen.getByText('1')).toBeOnTheScreen();
});

test('where the seller can do nothing to many listings at once, none can be ticked', async () => {
  await openList({status: 'ARCHIVED'}, undefined, 'smart');
  fireEvent((await screen.findAllByText(/^SKU ID/))[0], 'longPress');
  fireEvent.press(screen.getByLabelText('More options'));
  await screen.findByText('Tutorial');
  expect(screen.queryByText('Bulk Edit')).not.toBeOnTheScreen();
});

test('without a warehouse, the seller hears that no stock was added', async () => {
  const onlyStock = {preSelectedFilters: {recommendation_type: ['STOCK']}};
  await openList(onlyStock, {path: 'location/pickup', body: {locations: []}, times: 2});
  fireEvent.press((await screen.findAllByText('Apply'))[0]);
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('Something went wrong. Please Retry'));
});

test('stock goes to the warehouse that the seller chooses, and a refusal is no success', async () => {
  const onlyStock = {preSelectedFilters: {recommendation_type: ['STOCK']}};
  const {marketplace} = await openList(onlyStock);
  const applyTo = async (warehouse: string) => {
    fireEvent.press((await screen.findAllByText('Apply'))[0]);
    await press(warehouse);
  };
  const refused = {data: {metrics_insightUpdate: {insightUpdated: false}}};
  marketplace.next({path: 'insightUpdate', body: refused});
  await applyTo('Jayanagar Shop');
  await screen.findByText('Something went wrong');
  marketplace.next({path: '/listings/search', delay: 60_000, times: 9});
  await applyTo('Jayanagar Shop');
  await screen.findByText('Stock updated successfully');
  await screen.findByText('9');

  const {data} = await fetchWarehouses();
  const {id} = data!.find(({label}) => label === 'Jayanagar Shop')!;
  const sent = marketplace.calls.filter(({text}) => text.includes('insightUpdate'));
  const places = sent.map(({text}) => /location_id\W+(\w+)/.exec(text)?.[1]);
  expect(places).toEqual([id, id]);
});

test('the order that the seller chooses is the one that is searched in, also with a chip', async () => {
  const {searches} = await openList();
  fireEvent.press(await screen.findByLabelText('Sort and filter'));
  fireEvent.press(await screen.findByText('Selling Price - High to Low'));
  fireEvent.press(screen.getAllByText('Apply').at(-1)!);
  await waitFor(() => expect(searches()).toHaveLength(2));
  expect(searches()[1]).toMatchObject({sortBy: 'DESC', sortColumn: 'ssp'});
  fireEvent.press(screen.getAllByText('Surelane')[0]);
  await waitFor(() => expect(searches()).toHaveLength(3));
  expect(searches()[2]).toMatchObject({sortColumn: 'ssp', searchFilter: {listing_tier: 'true'}});
});

test('a price that was applied on a listing stays away from the list beside it, though that is late', async () => {
  const {marketplace} = await openList({status: 'ACTIVE'});
  await openTab('Price Recommendations');
  await screen.findByText('LNB-101-3TIE');
  const {list, getVariables} = priceInsights;
  const late = await act(() => list.fetchPage(1, getVariables('ALL', '')));
  const body = {data: {metrics_insightSearch: {insights_list: late.data?.rows}}};
  marketplace.next({path: 'Metrics_insightSearch', body, times: 9});
  await openTab('All Listings');
  fireEvent.press(screen.getAllByText('Apply')[0]);
  await waitFor(() => expect(showToast).toHaveBeenCalledWith(expect.stringContaining('Applied')));
  await openTab('Price Recommendations');
  await waitFor(() => expect(screen.queryByText('LNB-101-3TIE')).not.toBeOnTheScreen());
});

test('a price that was just applied stays, also when an earlier look at the listing ends late', async () => {
  const {marketplace} = await openList({status: 'ACTIVE'});
  const [offer] = await screen.findAllByText('Apply');
  const id = 'LSTLNB3ERT5FO14S1';
  const {data: body} = await act(() => fetchListing(id));
  const answer = moment();
  marketplace.next({path: `/detail/${id}`, body, after: answer.comes});
  await pressCard('press', 'Steel Lunch Box (3 Tiers)');
  const isLook = ({path}: {path: string}) => path.endsWith(`/detail/${id}`);
  await waitFor(() => expect(marketplace.calls.filter(isLook)).toHaveLength(2));
  act(() => navigationRef.goBack());
  marketplace.next({path: '/listings/search', delay: 60_000, times: 9});
  fireEvent.press(offer);
  const price = () => screen.getAllByText(/^₹/)[0];
  await waitFor(() => expect(price()).toHaveTextContent(rupees(427)));
  await act(async () => answer.come());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(price()).toHaveTextContent(rupees(427));
});

test('a refused price or status is not shown as taken', async () => {
  const {marketplace} = await openList({status: 'ACTIVE'});
  const [offer] = await screen.findAllByText('Apply');
  const shown = () =>
    screen.getAllByText(/^₹|^(Active|Archived)$/).map(({props}) => props.children as unknown);
  const before = shown();
  marketplace.next({path: '/listings/search', delay: 60_000, times: 9});
  marketplace.next({path: '/recommendation', status: 400, body: {message: 'Too low'}});
  fireEvent.press(offer);
  await waitFor(() => expect(showToast).toHaveBeenLastCalledWith('Too low'));
  const key = 'LSTLNBR9W9K7AB8S1';
  for (const failure of [undefined, [key], [{key}]]) {
    const body = {status: failure ? 'success' : 'failure', failure};
    marketplace.next({path: '/listings/settings', body});
    await act(() => performAction('ARCHIVE', key));
  }
  expect(shown()).toEqual(before);
  marketplace.next({path: '/listings/settings', body: {success: [key], failure: ['L2']}});
  await act(() => fetchBulkActions([key, 'L2'], 'ARCHIVE'));
  screen.getByText('Archived');
});

test('a seller who closes the drawer meanwhile still hears that listings were refused', async () => {
  const {marketplace} = await openList({status: 'ACTIVE'});
  await pressCard('longPress', 'Steel Lunch Box (3 Tiers)');
  fireEvent.press(screen.getByLabelText('Change the chosen listings'));
  fireEvent.press(await screen.findByText('Archive Listings'));
  const answer = moment();
  const body = {status: 'failure', failure: ['L1']};
  marketplace.next({path: '/listings/settings', body, after: answer.comes});
  fireEvent.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(screen.queryByText('Confirm')).not.toBeOnTheScreen());
  fireEvent(screen.getAllByLabelText('Loading').at(-1)!, 'requestClose');
  await act(async () => answer.come());
  await screen.findByText('Failed to Archive (1/1)');
});

test('back from a listing that was taken off sale, the list goes without it', async () => {
  await openList({status: 'ACTIVE'});
  await screen.findByText(/\(109\)/);
  await pressCard('press', 'Steel Lunch Box (3 Tiers)');
  fireEvent.press(await screen.findByLabelText(/^Status, Active/));
  fireEvent.press((await screen.findAllByText('DEACTIVATE')).at(-1)!);
  fireEvent.press(await screen.findByText('Confirm'));
  await screen.findByLabelText(/^Status, Inactive/);
  act(() => navigationRef.goBack());
  await screen.findByText(/\(108\)/);
});

test('what was changed about a listing stands in its list at once, however late that comes anew', async () => {
  const {marketplace} = await openList({status: 'ACTIVE'});
  await screen.findByText('Steel Lunch Box (3 Tiers)');
  marketplace.next({path: '/listings/search', delay: 60_000, times: 9});
  const listingID = 'LSTLNBR9W9K7AB8S1';
  const changes = async (params: object, label: string, text: string, told: string) => {
    await goTo('Listings', {screen: 'EditListing', params: {listingID, ...params}});
    fireEvent.changeText(await screen.findByLabelText(label), text);
    fireEvent.press(screen.getByLabelText('Save'));
    await waitFor(() => expect(showToast).toHaveBeenLastCalledWith(told));
    act(() => navigationRef.goBack());
  };
  await changes(
    {formType: 'PRICING', isPrice: true},
    'Your selling price',
    '321',
    'Price Edit Successful',
  );
  await changes({formType: 'FULFILMENT', isStock: true}, 'Stock', '5432', 'Stock Edit Successful');
  await act(() => performAction('ARCHIVE', listingID));
  screen.getByText(rupees(321));
  screen.getByText('5432');
  screen.getByText('Archived');
});

test('a price that was accepted among the recommended ones stands in the list at once, too', async () => {
  await asyncStore.setItem('show_price_reco_confirm_dialog', '1');
  const marketplace = await openMarketplace('demo');
  const list = {screen: 'ListingsList', params: {status: 'ACTIVE'}} as const;
  await openRoute('Listings', list, ['PriceRecommendations']);
  const price = () => screen.getAllByText(/^₹/)[0];
  await screen.findByText('Steel Lunch Box (3 Tiers)');
  expect(price()).toHaveTextContent(rupees(449));
  marketplace.next({path: '/listings/search', delay: 60_000, times: 9});
  await goTo('PriceRecommendations', {screen: 'RecoList'});
  fireEvent.press((await screen.findAllByText('Accept'))[0]);
  await screen.findByText('New listing price applied');
  act(() => navigationRef.goBack());
  await waitFor(() => expect(price()).toHaveTextContent(rupees(427)));
});
