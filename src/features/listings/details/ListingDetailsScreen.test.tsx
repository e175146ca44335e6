import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {rupees} from '@/ui/format';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';
import {type ListingRecord} from '@/kits/listings';
import {asyncStore} from '@/platform/asyncStore';
import {navigationRef} from '@/runtime/links';
import {MakeRequest} from '@/runtime/net';
import {whileChanging} from '@/runtime/renewal';
import {showToast} from '@/ui/overlays';

const toast = jest.mocked(showToast);
beforeEach(() => toast.mockClear());
afterEach(() => jest.restoreAllMocks());

/** The demo shop leaves nothing out. */
type WholeListing = {[Field in keyof ListingRecord]-?: NonNullable<ListingRecord[Field]>};

/** The shop's listings of a status, the first in front. */
async function listingsWith(status: string) {
  const body = {status, pageNo: 0, pageSize: 50};
  const {data} = await MakeRequest<{data: WholeListing[]}>({
    method: 'post',
    changes: 'nothing',
    path: '/listings/search',
    body,
  });
  return data!.data;
}

async function openShop(status = 'ACTIVE') {
  const marketplace = await openMarketplace('demo');
  const listings = await listingsWith(status);
  const callsTo = (ending: string) => marketplace.calls.filter(({path}) => path.endsWith(ending));
  return {marketplace, listings, callsTo};
}

const open = (listing_id: string, others?: object) =>
  openRoute('Listings', {screen: 'ListingDetails', params: {listing_id, ...others}});

/** In the drawer that the status tile opens. */
async function choose(tile: RegExp, action: string) {
  fireEvent.press(await screen.findByLabelText(tile));
  await screen.findByText('Cancel');
  fireEvent.press(screen.getAllByText(action).at(-1)!);
  await screen.findByText(/Are you sure/);
}

test.each([{status: 'failure'}, {status: 'success', success: [], failure: ['L1']}])(
  'a listing that stays on sale is not said to be off it: %j',
  async body => {
    const {marketplace, listings} = await openShop();
    await open(listings[0].key);
    await choose(/^Status, Active/, 'DEACTIVATE');
    marketplace.next({path: '/listings/settings', body});
    fireEvent.press(screen.getByText('Confirm'));
    await waitFor(() => expect(toast).toHaveBeenCalledWith('Failed to Deactivate (1/1)'));
    await waitFor(() => expect(screen.queryByText('Confirm')).not.toBeOnTheScreen());
  },
);

test('a confirmed action is sent once, and the page follows although the phone keeps no count', async () => {
  const {listings, callsTo} = await openShop();
  jest.spyOn(asyncStore, 'getItem').mockRejectedValue(new Error('full'));
  await open(listings[0].key);
  await choose(/^Status, Active/, 'DEACTIVATE');
  await act(async () => {
    fireEvent.press(screen.getByText('Confirm'));
    fireEvent.press(screen.getByText('Confirm'));
  });
  await screen.findByLabelText(/^Status, Inactive/);
  expect(callsTo('/listings/settings')).toHaveLength(1);
  await waitFor(() => expect(screen.queryByText(/Are you sure/)).not.toBeOnTheScreen());
});

test('what was done while the seller looked elsewhere shows on the way back', async () => {
  const {marketplace, listings} = await openShop();
  const listingID = listings[0].key;
  await open(listingID);
  await choose(/^Status, Active/, 'DEACTIVATE');
  const answer = moment();
  marketplace.next({path: '/listings/settings', after: answer.comes});
  fireEvent.press(screen.getByText('Confirm'));
  const calculator = {screen: 'SettlementCalculator', params: {listingID}} as const;
  await goTo('Listings', calculator);
  await screen.findByText('View settlement');
  await act(async () => answer.come());
  await waitFor(() => expect(toast).toHaveBeenCalled());
  act(() => navigationRef.goBack());
  await screen.findByLabelText(/^Status, Inactive/);
});

test('what keeps a listing from going on sale is handed to its form, which lies over the one page', async () => {
  const {marketplace, listings} = await openShop('INACTIVE');
  const [{key}] = listings;
  await open(key);
  await choose(/^Status, Inactive/, 'ACTIVATE');
  const error = {message: 'No stock', attributes: [{key: 'stock', errors: []}]};
  marketplace.next({path: '/listings/attribute/update', status: 400, body: error});
  fireEvent.press(screen.getByText('Confirm'));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'EditListing',
      params: {listingID: key, error},
    }),
  );
  expect(toast).toHaveBeenCalledWith('Failed to Activate (1/1) listings');
  act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('ListingDetails');
  expect(navigationRef.canGoBack()).toBe(false);
});

test('a failure that names no fault opens no form', async () => {
  const {marketplace, listings} = await openShop('INACTIVE');
  await open(listings[0].key);
  await choose(/^Status, Inactive/, 'ACTIVATE');
  marketplace.next({path: '/listings/attribute/update', status: 500, body: {message: 'Down'}});
  fireEvent.press(screen.getByText('Confirm'));
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Failed to Activate (1/1) listings'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('ListingDetails');
});

test('a listing that was changed and cannot be read again says so, and RETRY shows its new status', async () => {
  const {marketplace, listings} = await openShop();
  const [{key}] = listings;
  await open(key);
  await choose(/^Status, Active/, 'DEACTIVATE');
  marketplace.next({path: `/listings/detail/${key}`, status: 500});
  fireEvent.press(screen.getByText('Confirm'));
  await screen.findByText('Could not refresh.');
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByLabelText(/^Status, Inactive/);
  expect(screen.queryByText('Could not refresh.')).not.toBeOnTheScreen();
});

test('a price is applied as whole rupees, and the page shows it', async () => {
  const {marketplace, listings, callsTo} = await openShop();
  const listing = listings.find(({recommendations}) => recommendations[0]?.type === 'PRICING')!;
  await open(listing.key);
  const [apply] = await screen.findAllByText('Apply');
  const body = {message: 'This price is locked'};
  marketplace.next({path: '/recommendation', status: 400, body});
  fireEvent.press(apply);
  fireEvent.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(toast).toHaveBeenCalledWith(body.message));
  fireEvent.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Recommendation Applied'));

  const {value} = listing.recommendations[0];
  expect(JSON.parse(callsTo('/recommendation')[1].text)).toMatchObject({
    recommendationAttribute: {value},
    basicInfo: {skuId: listing.skuId, productId: listing.osn, mrp: listing.mrp, sellerPrice: value},
  });
  await screen.findByLabelText(`Listing Price, ${rupees(value)}, EDIT`);
});

test('late answers about one listing do not show on the next', async () => {
  const {marketplace, listings} = await openShop();
  const [first, second] = listings;
  const answer = moment();
  marketplace.next({path: '/listingCard/CATALOGUE', after: answer.comes});
  await open(first.key);
  await screen.findByText('Your selling price');
  await goTo('Listings', {
    screen: 'ListingDetails',
    params: {listingID: second.key},
  });
  await screen.findByText(second.skuId);
  await act(async () => answer.come());
  expect(screen.queryByText(first.skuId)).not.toBeOnTheScreen();
});

test('one part that fails can be asked for again; the others stay', async () => {
  const {marketplace, listings} = await openShop();
  marketplace.next({path: '/listingCard/PRICING', status: 500});
  marketplace.next({path: '/BUYERS_QUESTION', body: {key: 'BUYERS_QUESTION'}});
  await open(listings[0].key);
  await screen.findByText('Something went wrong in loading Pricing data');
  await screen.findByText('Inventory details');
  await screen.findByText('There are no unanswered questions.');
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('Price details');

  // An old price beside the new one is named as such.
  marketplace.next({path: '/listingCard/PRICING', status: 500});
  await act(() => whileChanging(['listings'], async () => {}));
  await screen.findByText('Could not refresh.');
  screen.getByText('Price details');
});

test('what is known of the quality shows without the comparison, which can be asked for again', async () => {
  const {marketplace, listings} = await openShop();
  marketplace.next({path: '/lqs_comparison_with_top_competitors', status: 500});
  await open(listings[0].key);
  await screen.findByText(/Approximate GMV loss/);
  fireEvent.press(screen.getByText('RETRY'));
  screen.getByText('What customers didn’t like');
  await screen.findByText(/Change since last week/);
});

test('an id from a link stays one part of the address; a listing that is gone leads on', async () => {
  const {marketplace} = await openShop();
  await open('../settings?x=1');
  await screen.findByText('This listing is no longer there.');
  expect(marketplace.calls.at(-1)?.path).toBe('/listings/detail/..%2Fsettings%3Fx%3D1');
  fireEvent.press(screen.getByText('VIEW LISTINGS'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ListingsSummary'));
});

test('a blocked listing says why and what to do, and offers nothing else', async () => {
  const {listings} = await openShop('INACTIVATED_BY_ORVANTA');
  await open(listings[0].key);
  fireEvent.press(await screen.findByLabelText(/^Status, .*VIEW$/));
  await screen.findByText('Listing is blocked!!');
  screen.getByText('Upload pictures without the logo');
  expect(screen.queryByText('ACTIVATE')).not.toBeOnTheScreen();
});

test('opened by a link, the page knows the kind of product that suggestions are asked for', async () => {
  const {listings, callsTo} = await openShop();
  const [{key, vertical}] = listings;
  // What else a link says is not for the page.
  await open(key, {listing: 'kite_sale'});
  fireEvent.press(await screen.findByText('Show the real size'));
  await waitFor(() => expect(callsTo('/listings/returns/recommendations')).toHaveLength(1));
  expect(callsTo('/listings/returns/recommendations')[0].query).toMatchObject({vertical});
});
