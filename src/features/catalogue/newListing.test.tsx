import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {openRoute} from '@test/renderFeature';
import {navigationRef} from '@/runtime/links';
import {whileChanging} from '@/runtime/renewal';

const mayTakeLong = {timeout: 10_000};
const STATUS = '/listings/approval-status';
const SOMETHING_WRONG = 'Something went wrong. Please try again later';

const inFront = () => navigationRef.getCurrentRoute();

async function openBrandCheck() {
  const marketplace = await openMarketplace('demo');
  const params = {vertical: 'toy', context: 'KINNABO'};
  await openRoute('Listings', {screen: 'BrandApprovalCheck', params});
  const field = await screen.findByPlaceholderText('Enter Brand Name', {}, mayTakeLong);
  return {...marketplace, type: (brand: string) => fireEvent.changeText(field, brand), field};
}

test('a category leads to its own verticals on its own marketplace, also for a new seller', async () => {
  const {next} = await openMarketplace('onboarding');
  const vertical = (id: number) => ({
    id,
    vertical_name: `lamp_${id}`,
    vertical_display_name: 'Lamp',
  });
  const groups = [{group_name: 'Decor', verticals: [vertical(1), vertical(2)]}];
  next({path: '/category/tree', body: {category_tree: [{super_category_group: 'Home', groups}]}});
  const params = {context: 'KINNABO'};
  await openRoute('Listings', {screen: 'SuperCategory', params});
  fireEvent.press(await screen.findByText('Home', {}, mayTakeLong));
  await press('Decor');
  fireEvent.press((await screen.findAllByText('Lamp'))[1]);
  await waitFor(() =>
    expect(inFront()).toMatchObject({
      name: 'VerticalApproval',
      params: {context: 'KINNABO', verticalName: 'lamp_2', id: 2},
    }),
  );
});

test('a search stays on the marketplace that the product is for, and says when it fails', async () => {
  const {next, calls} = await openMarketplace('demo');
  const verticalsList = {7: {vertical_name: 'water_bottle'}};
  const params = {context: 'KINNABO', verticalsList};
  await openRoute('Listings', {screen: 'ListingVerticalSearch', params});
  const hint = 'Start typing and press enter to search';
  const field = await screen.findByPlaceholderText(hint, {}, mayTakeLong);

  const path = '/verticals/search';
  next({path, status: 500});
  fireEvent.changeText(field, 'bott');
  await screen.findByText(SOMETHING_WRONG);
  next({path, body: {vertical_suggestions: [{id: 7, path: 'Home (new) > Bottle'}]}});
  await press('RETRY');
  fireEvent.press(await screen.findByLabelText('Home (new) > Bottle'));
  await waitFor(() =>
    expect(inFront()?.params).toEqual({context: 'KINNABO', id: 7, verticalName: 'water_bottle'}),
  );
  expect(calls.find(call => call.path.endsWith(path))?.query).toEqual({
    query: 'bott',
    marketplace: 'KINNABO',
  });
});

test('another vertical shows its own approval, never that of the last one', async () => {
  const {next} = await openMarketplace('demo');
  const params = {verticalName: 'rice', id: 1};
  await openRoute('Listings', {screen: 'VerticalApproval', params});
  await screen.findByText('CONFIRM AND NEXT', {}, mayTakeLong);
  await press('Byadgi Chilli Powder (100 g)');
  const slow = moment();
  next({path: STATUS, after: slow.comes});
  await press('SELL THIS PRODUCT');
  await waitFor(() => expect(screen.queryByText('CONFIRM AND NEXT')).not.toBeOnTheScreen());
  await act(async () => slow.come());
  await screen.findByText('Your documents did not prove that you may sell here.');
  expect(screen.queryByText('CONFIRM AND NEXT')).not.toBeOnTheScreen();
});

test('a favourite that the server refuses turns back, and says so', async () => {
  const {next, calls} = await openMarketplace('demo');
  const params = {verticalName: 'rice', id: 'a/b'};
  await openRoute('Listings', {screen: 'VerticalApproval', params});
  const add = await screen.findByLabelText('Add to favourites', {}, mayTakeLong);
  const slow = moment();
  next({path: '/mark-favorite/a%2Fb', status: 500, after: slow.comes});
  fireEvent.press(add);
  fireEvent.press(await screen.findByLabelText('Remove from favourites'));
  await act(async () => slow.come());
  await screen.findByLabelText('Add to favourites');
  await screen.findByText(SOMETHING_WRONG);
  expect(calls.filter(({path}) => path.includes('favorite/'))).toHaveLength(1);
});

test('a favourite is known as one, also where the search writes its id as text', async () => {
  const {next} = await openMarketplace('demo');
  next({path: '/verticals/favorite', body: {favorite_verticals: [{vertical_group_id: 1}]}});
  const params = {verticalName: 'rice', id: '1'};
  await openRoute('Listings', {screen: 'VerticalApproval', params});
  await screen.findByLabelText('Remove from favourites', {}, mayTakeLong);
});

test('a brand is approved by its own check alone', async () => {
  const {next, type} = await openBrandCheck();
  const slow = moment();
  next({path: STATUS, after: slow.comes});
  type('Navrang');
  fireEvent.press(screen.getByText('CHECK BRAND'));
  type('Kilkari');
  await act(async () => slow.come());
  expect(screen.queryByText('CONFIRM AND NEXT')).not.toBeOnTheScreen();

  next({path: STATUS, status: 500, body: {}});
  await press('CHECK BRAND');
  expect(await screen.findAllByText(SOMETHING_WRONG)).not.toHaveLength(0);
  await press('CHECK BRAND');
  await press('APPLY BRAND APPROVAL');
  await waitFor(() =>
    expect(inFront()).toMatchObject({
      name: 'BrandApprovalForm',
      params: {vertical: 'toy', brand: 'Kilkari'},
    }),
  );
  next({path: STATUS, body: {approval_status: 'APPROVAL_PENDING'}});
  await act(() => whileChanging(['approvals'], async () => navigationRef.goBack()));
  await screen.findByText('Your brand is in approval process. Please wait till it is approved');

  type('Navrang');
  await press('CHECK BRAND');
  await press('CONFIRM AND NEXT');
  await waitFor(() =>
    expect(inFront()).toMatchObject({
      name: 'Draft',
      params: {mode: 'CREATE', brand: 'Navrang', vertical: 'toy', context: 'KINNABO'},
    }),
  );
});

test('suggestions for a text that was changed stay away', async () => {
  const {next, type, field} = await openBrandCheck();
  const slow = moment();
  next({path: '/brand/suggestions', after: slow.comes});
  type('kil');
  fireEvent(field, 'submitEditing');
  type('');
  await act(async () => slow.come());
  expect(screen.queryByText('Kilkari')).not.toBeOnTheScreen();
  type('kil');
  fireEvent(field, 'submitEditing');
  await press('Kilkari');
  expect(field.props.value).toBe('Kilkari');
});
