import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {findFocusedRoute} from '@react-navigation/native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {openRoute} from '@test/renderFeature';
import {getPathFromState, getStateFromPath, linkConfig, navigationRef} from '@/runtime/links';
import {MakeRequest} from '@/runtime/net';

const openHome = async (account = 'demo') => {
  const marketplace = await openMarketplace(account);
  await openRoute('Listings');
  return marketplace;
};

const place = () => navigationRef.getCurrentRoute();

test('a tile opens the listings that it has counted', async () => {
  await openHome();
  fireEvent.press(await screen.findByLabelText('Inactive, 14'));
  await screen.findByText('(14)');
  expect(place()).toMatchObject({params: {status: 'INACTIVE', title: 'Inactive'}});
});

test('the buttons over the page give way to a recommendation that is opened', async () => {
  await openHome();
  await press('Never miss an order');
  await press('Add Listing');
  expect(screen.queryByLabelText('Create Kinnabo Listing')).not.toBeOnTheScreen();
  await press('Never miss an order');
  await press('Add Listing');
  await screen.findByLabelText('Create Kinnabo Listing');
});

test('a group of a recommendation opens as a list that only has these, also after a reload', async () => {
  await openHome();
  fireEvent.press(await screen.findByText('Never miss an order'));
  fireEvent.press(await screen.findByLabelText('Out of stock, 12'));
  await screen.findByText('(12)');

  const config = linkConfig({isLoggedIn: true, isHyperlocalSeller: false});
  const address = getPathFromState(navigationRef.getRootState()!, config);
  screen.unmount();
  const {params} = findFocusedRoute(getStateFromPath(address, config)!)!;
  await openRoute('Listings', {screen: 'ListingsList', params});
  await screen.findByText('(12)');
});

test('when both tabs fail, only the one in front asks', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: '/listings/metadata', status: 500, times: 2});
  await openRoute('Listings');
  const asked = () => marketplace.calls.filter(({path}) => path === '/listings/metadata');
  await waitFor(() => expect(asked()).toHaveLength(2));
  expect(await screen.findAllByText('Unable to fetch data!')).toHaveLength(1);
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByLabelText('Active, 109');
});

test('a seller who is still setting up the shop sees how far that is, and finds the first draft', async () => {
  await openHome('onboarding');
  await screen.findByText('45%');
  expect(screen.queryByText('Add Listing')).not.toBeOnTheScreen();
  await act(() =>
    MakeRequest({
      method: 'post',
      changes: 'drafts',
      path: '/listings/draft/product-create',
      body: {vertical: 'lunch_box', brand: 'Milton'},
    }),
  );
  fireEvent.press(screen.getByRole('tab', {name: 'IN PROGRESS LISTINGS'}));
  fireEvent.press(await screen.findByLabelText('Draft, 1'));
  await screen.findByText('Milton');
  await act(async () => navigationRef.goBack());

  fireEvent.press(screen.getByRole('tab', {name: 'MY LISTINGS'}));
  fireEvent.press(await screen.findByText('ADD NEW LISTING'));
  fireEvent.press(await screen.findByLabelText('Create Kinnabo Listing'));
  const category = {name: 'SuperCategory', params: {context: 'KINNABO'}};
  await waitFor(() => expect(place()).toMatchObject(category));
});
