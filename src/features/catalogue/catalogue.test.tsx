import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import {navigationRef, openURL} from '@/runtime/links';
import {showToast} from '@/ui/overlays';

const mayTakeLong = {timeout: 10_000};
const FORM = '/listings/details/listing_attributes';
const BOOK = 'BOKGEZ6YBP6O';
const FAILURE = 'Something went wrong, please try again later!';

const type = (text: string, label: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

const choose = async (option: string, field: string) => {
  fireEvent.press(screen.getByLabelText(`${field}, -- Select --`));
  await press(option);
};

const submit = () => act(async () => fireEvent.press(screen.getByLabelText('Submit')));

async function fillIn(price: string) {
  const marketplace = await openMarketplace('demo');
  await openRoute('Listings', {screen: 'OSNDetails', params: {osn: BOOK}}, ['BrandApproval']);
  fireEvent.press(await screen.findByText('START SELLING', {}, mayTakeLong));
  await screen.findByLabelText('Your selling price', {}, mayTakeLong);
  type('350', 'MRP');
  type(price, 'Your selling price');
  type('BOOK-1', 'Your SKU');
  type('12', 'Stock');
  await choose('Tallyo', 'Fulfilment by');
  type('49011010', 'HSN');
  await choose('GST 0 %', 'Tax code');
  const sent = () =>
    marketplace.calls
      .filter(({method, path}) => method === 'POST' && path === FORM)
      .map(({text}) => JSON.parse(text));
  return {...marketplace, sent};
}

test('a refused listing keeps what was filled in; an accepted one is made once', async () => {
  const {next, sent} = await fillIn('999');
  await submit();
  await screen.findByText('The price is above the MRP');
  screen.getByText('The marketplace could not list your product');

  type('299', 'Your selling price');
  expect(screen.queryByText('The price is above the MRP')).not.toBeOnTheScreen();
  next({path: FORM, status: 500, body: {}});
  await submit();
  await screen.findByText(FAILURE);
  await submit();
  await screen.findByText('Submitted for Quality check!', {}, mayTakeLong);
  expect(screen.queryByText(FAILURE)).not.toBeOnTheScreen();
  await act(async () => navigationRef.goBack());
  await waitFor(() =>
    expect(screen.queryByText('Submitted for Quality check!')).not.toBeOnTheScreen(),
  );
  expect(screen.queryByLabelText('Submit')).not.toBeOnTheScreen();
  expect(sent()).toHaveLength(3);
  expect(sent()[2]).toEqual({
    attributes_response: [
      ['mrp', {value: '350', qualifier: 'INR'}],
      ['orvanta_selling_price', {value: '299'}],
      ['sku_id', {value: 'BOOK-1'}],
      ['stock_size', {value: '12'}],
      ['service_profile', {value: 'OFS_LITE'}],
      ['hsn', {value: '49011010'}],
      ['tax_code', {value: 'GST_0'}],
    ].map(([key, value]) => ({key, server_data: {attribute: key}, data: [value]})),
    ignore_warnings: false,
    server_data: {osn: BOOK},
  });
  await act(async () => navigationRef.goBack());
  await screen.findByText('You are already selling this product');
});

test('a listing that is accepted late does not fetch the seller back', async () => {
  const {next} = await fillIn('299');
  const slow = moment();
  next({path: FORM, after: slow.comes, body: {}});
  fireEvent.press(screen.getByLabelText('Submit'));
  await screen.findByLabelText('Please wait');
  await goTo('BrandApproval', {screen: 'BrandApprovalDetail', params: {id: 'BA-10455'}});
  await act(async () => slow.come());
  await screen.findByText('Submitted for Quality check!');
  expect(navigationRef.getCurrentRoute()?.name).toBe('BrandApprovalDetail');
});

test('a refusal that comes after the seller has gone on names the form, which stands as it was', async () => {
  const {next} = await fillIn('299');
  const slow = moment();
  next({path: FORM, status: 500, after: slow.comes, body: {message: 'The price is too low'}});
  fireEvent.press(screen.getByLabelText('Submit'));
  await screen.findByLabelText('Please wait');
  await goTo('BrandApproval', {screen: 'BrandApprovalDetail', params: {id: 'BA-10455'}});
  await act(async () => slow.come());
  await screen.findByText('“Start Selling” was not sent. The price is too low');
  act(() => navigationRef.goBack());
  expect((await screen.findByLabelText('Your selling price')).props.value).toBe('299');
});

test('a form that can not be loaded anew stays as it is', async () => {
  const {next} = await fillIn('299');
  next({path: FORM, status: 500});
  const list = screen.UNSAFE_getAllByProps({refreshing: false}).at(-1)!;
  await act(async () => list.props.onRefresh());
  await screen.findByText('Could not refresh.');
  expect(screen.getByLabelText('Your selling price').props.value).toBe('299');
});

test('another product takes the place of the one in view, with its own approval', async () => {
  const {next} = await openMarketplace('demo');
  await openRoute('Listings', {screen: 'OSNDetails', params: {osn: BOOK}});
  await screen.findByText('START SELLING', {}, mayTakeLong);
  const slow = moment();
  next({path: '/listings/summary', after: slow.comes});
  fireEvent.press(await screen.findByText('The Monsoon Diaries (Hardcover)'));
  await waitFor(() => expect(screen.queryByText('START SELLING')).not.toBeOnTheScreen());
  await act(async () => slow.come());
  await screen.findByText('START SELLING');
  screen.getByText('OSN: BOKYQCF33O7K');
});

test('a search is narrowed to the verticals of a category, and to nothing else', async () => {
  const {next, calls} = await openMarketplace('demo');
  const verticals = [{vertical: 'toy', vertical_display_name: 'Toy'}];
  const categories = [{category_name: 'Play', verticals}, {category_name: 'Gifts'}];
  const vertical_tree = [{super_category_name: 'Everyday', categories}];
  next({path: '/verticals/search', status: 200, body: {vertical_tree}});
  await openRoute('Listings', {screen: 'CategorySearch', params: {search_term: 'elephant'}});
  fireEvent.press(await screen.findByLabelText('Sort and filter'));
  await press('Everyday');
  fireEvent.press(screen.getAllByText('Apply')[0]);
  await screen.findByText('Toy');
  expect(JSON.parse(calls.at(-1)!.text)).toMatchObject({verticals: ['toy']});
});

test('ids from links stay parts of the calls that they belong to', async () => {
  const {calls} = await openMarketplace('demo');
  const params = {vertical: '../../user/logout?x', searchTerm: 'a&b=1'};
  await openRoute('Listings', {screen: 'OSNSearch', params});
  await waitFor(() =>
    expect(calls).toContainEqual(
      expect.objectContaining({
        path: '/verticals/..%2F..%2Fuser%2Flogout%3Fx/products/search',
        query: {batch_no: '1', batch_size: '10', search_term: 'a&b=1'},
      }),
    ),
  );
});

test('a code that was copied is told, where no form waits for it', async () => {
  await openMarketplace('demo');
  await openRoute('Listings', {screen: 'HSNRecommendations', params: {vertical: 'book'}});
  fireEvent.press(await screen.findByText('HSN Code: 49011010', {}, mayTakeLong));
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('HSN Code 49011010 has been copied.'));
});

test('back from a product that the selection insights link to leads to where the seller was', async () => {
  await openMarketplace('demo');
  await openRoute('BrandApproval', {screen: 'BrandApprovalDetail', params: {id: 'BA-10455'}}, [
    'Listings',
  ]);
  const link = `ovsellerapp://listings/osnDetail?osn=${BOOK}&sourceid=SELECTION_INSIGHTS_UI`;
  await act(async () => openURL(link));
  await screen.findByText('START SELLING', {}, mayTakeLong);
  fireEvent.press(screen.getAllByLabelText('Back-Icon').at(-1)!);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('BrandApprovalDetail'));
});
