import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';
import {type ListingsScreens} from '@/routes';
import {asyncStore} from '@/platform/asyncStore';
import {navigationRef} from '@/runtime/links';
import {ftueStorage} from '@/ui/tutorial';

const mayTakeLong = {timeout: 15_000};
const SEARCH = '/listings/product-requests/search';

async function openRequests(preSelectedFilters: object = {}) {
  const marketplace = await openMarketplace('demo');
  const searches = () =>
    marketplace.calls
      .filter(({path}) => path === SEARCH)
      .map(({query, text}) => ({...query, ...JSON.parse(text)}));
  const show = async () => {
    await openRoute('Listings');
    const params = {preSelectedFilters} as ListingsScreens['OffStoreListing'];
    await goTo('Listings', {screen: 'OffStoreListing', params});
  };
  return {...marketplace, searches, show};
}

const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', {name})));

test('requests are searched for as the seller filters them, each change once', async () => {
  const {next, searches, show} = await openRequests({
    draft_state: ['QC_FAILED'],
    sort: 'created_on',
  });
  await show();
  await screen.findByText('(1)', {}, mayTakeLong);
  const asked = {requestType: 'CREATE', marketplace: 'ORVANTA', page_no: 0, page_size: 10};
  expect(searches()).toEqual([
    {...asked, draft_state: ['QC_FAILED'], sort_attribute: 'created_on', sort_by: 'DESC'},
  ]);
  const chip = await screen.findByRole('button', {name: 'QC failed'});
  expect(chip.props['aria-pressed']).toBe(true);
  await press('Draft');
  await press('QC failed');
  await press('Draft');
  expect(
    searches()
      .slice(1)
      .map(({draft_state}) => draft_state),
  ).toEqual([['QC_FAILED', 'DRAFT'], ['DRAFT'], undefined]);
  next({path: SEARCH, status: 500});
  fireEvent.press(screen.getByLabelText('Kinnabo'));
  expect(screen.getByText('(---)')).toBeOnTheScreen();
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('(2)');
  expect(searches().at(-1)).toMatchObject({marketplace: 'KINNABO'});
});

test('a draft that was changed stands among the requests as it is now', async () => {
  await ftueStorage.completeFTUE('image-helper');
  const {show} = await openRequests({draft_state: ['QC_FAILED']});
  await show();
  fireEvent.press(await screen.findByText('FIX ERRORS', {}, mayTakeLong));
  const name = await screen.findByLabelText('Product name', {}, mayTakeLong);
  fireEvent.changeText(name, 'Bottle of Copper');
  await press('SAVE');
  await screen.findByText('Changes Saved Successfully');
  await act(async () => navigationRef.goBack());
  await screen.findByText('Bottle of Copper');
});

test('a request is deleted after a question; one that could not be is tried again', async () => {
  const {next, calls, show} = await openRequests({requestType: 'EDIT'});
  await show();
  await screen.findByText('(2)', {}, mayTakeLong);
  await press('Delete requests');
  const [locked] = screen.getAllByLabelText(/^Delete Sheer/);
  expect(locked).toBeDisabled();
  fireEvent.press(screen.getByLabelText(/^Delete Cotton/));
  next({path: 'DRS11017', status: 500, body: {message: 'Not now'}});
  fireEvent.press(await screen.findByText('DELETE'));
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText('Listing deleted successfully');
  expect(screen.queryByText(/^Cotton/)).not.toBeOnTheScreen();
  const deletions = calls.filter(({method}) => method === 'DELETE');
  expect(deletions.map(({path, query}) => [path, query])).toEqual(
    Array.from({length: 2}, () => [
      expect.stringMatching(/^\/listings\/draft\/DR/),
      {requestType: 'EDIT'},
    ]),
  );
  fireEvent.press(screen.getByLabelText('Back-Icon'));
  expect(screen.getByText('IN PROGRESS LISTINGS')).toBeOnTheScreen();
});

test('a request is found by its SKU, among new products and changes', async () => {
  const {searches} = await openRequests();
  await openRoute('Listings', {screen: 'ProductRequestSearch'});
  const field = await screen.findByPlaceholderText('Search by SKU ID', {}, mayTakeLong);
  fireEvent.changeText(field, 'BED-102');
  fireEvent(field, 'submitEditing');
  await screen.findByText('No items found.');
  fireEvent.press(screen.getByRole('tab', {name: 'Product Edit Request'}));
  await screen.findByText('Cotton Bedsheet with Two Pillow Covers');
  expect(searches().map(({requestType, sku_id}) => [requestType, sku_id])).toEqual([
    ['CREATE', 'BED-102'],
    ['EDIT', 'BED-102'],
  ]);
  await press('FIX ERRORS');
  const opened = {name: 'Draft', params: {mode: 'EDIT_OSN', id: 'DRS11017'}};
  expect(navigationRef.getCurrentRoute()).toMatchObject(opened);
});

test('a seller who has gone on from a created listing is not asked how it was', async () => {
  const KEY = 'FEEDBACK_CREATE_DRAFT_TEST';
  await asyncStore.setItem(KEY, JSON.stringify({currentAttempts: 2, waitAttempts: 2}));
  await openMarketplace('demo');
  await openRoute('Listings');
  await goTo('Listings', {screen: 'DraftCreateSuccess'});
  await screen.findByText('VIEW LISTINGS', {}, mayTakeLong);
  await act(async () => navigationRef.goBack());
  await waitFor(
    async () => expect(await asyncStore.getItem(KEY)).toContain('"currentAttempts":3'),
    mayTakeLong,
  );
  expect(screen.queryByText('How was your experience on creating listing?')).not.toBeOnTheScreen();
});
