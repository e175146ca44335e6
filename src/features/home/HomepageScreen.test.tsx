import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchAppState} from '@test/watchAppState';
import {graphQLClient} from '@/runtime/graphql';
import HomepageScreen from './HomepageScreen';

/** React writes of the one piece that breaks on an odd record. */
const expectBrokenPiece = () => jest.spyOn(console, 'error').mockImplementationOnce(() => {});

const openHome = () => renderFeature('Homepage', HomepageScreen);

const metadata = (keys: (string | null)[], sellerState = 'LIVE') => {
  const widgets = keys.map(key => key && {key});
  return {path: 'Homepage_getMetadata', body: {data: {homepageMetaData: {widgets}, sellerState}}};
};

const pullToRefresh = () =>
  act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

test("widgets stand in the server's order; keys that the app does not know are passed by", async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next(metadata(['graph', 'constructor', 'of_a_later_version', 'kpis']));
  openHome();
  await screen.findByText("Today's Overview");
  await screen.findByText('Previous 7 Days');
  const found = screen.getAllByText(/^(Previous 7 Days|Today's Overview)$/);
  expect(found.map(text => text.props.children)).toEqual(['Previous 7 Days', "Today's Overview"]);
});

test('a widget that fails, or gets an odd record, takes no other along', async () => {
  const marketplace = await openMarketplace('demo');
  expectBrokenPiece();
  const odd = {homepageGroupedKpis: {kpis: [{title: 'Sales', group_id: 'sales', data: null}]}};
  marketplace.next({path: 'Dashboard_getGroupKpis', body: {data: odd}});
  marketplace.next({path: 'Dashboard_getGraph', status: 500, body: {}});
  openHome();
  await screen.findByText('Account Actions');
  await screen.findByLabelText('image banner 0');
  expect(screen.queryByText("Today's Overview")).not.toBeOnTheScreen();
  expect(screen.queryByText('Previous 7 Days')).not.toBeOnTheScreen();
});

test('a dashboard that could not be had can be asked for again, and stays when a refresh fails', async () => {
  const marketplace = await openMarketplace('demo');
  const failure = {path: 'Homepage_getMetadata', status: 500, body: {}};
  marketplace.next({...failure, times: 2});
  openHome();
  fireEvent.press(await screen.findByText('RETRY'));
  fireEvent.press(await screen.findByText('OK'));
  await pullToRefresh();
  await screen.findByText('Your Dashboard');

  marketplace.next(failure);
  await pullToRefresh();
  await waitFor(() => expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false));
  expect(screen.getByText('Your Dashboard')).toBeOnTheScreen();
  expect(screen.getByText('Could not refresh.')).toBeOnTheScreen();
});

test('a pull renews the widgets, too', async () => {
  const marketplace = await openMarketplace('demo');
  openHome();
  await screen.findByText("Today's Overview");
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const asked = () => marketplace.calls.filter(({text}) => text.includes('getGroupKpis')).length;
  const before = asked();
  await pullToRefresh();
  await waitFor(() => expect(asked()).toBe(before + 1));
});

test('a start without an answer says so, and RETRY asks for all parts again', async () => {
  const marketplace = await openMarketplace('demo');
  openHome();
  await screen.findByText("Today's Overview");
  screen.unmount();
  await graphQLClient.clearStore();

  for (const path of ['Homepage_getMetadata', 'Dashboard_getGroupKpis']) {
    marketplace.next({path, status: 500, body: {}});
  }
  openHome();
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText("Today's Overview");
  expect(screen.queryByText('RETRY')).not.toBeOnTheScreen();
});

test('a dashboard without a widget that could be had says so, and RETRY asks for them again', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({...metadata(['kpis', 'graph', 'learning_videos']), times: 2});
  for (const path of ['Dashboard_getGroupKpis', 'Dashboard_getGraph', 'Homepage_getWidget']) {
    marketplace.next({path, status: 500, body: {}});
  }
  openHome();
  const retry = await screen.findByText('RETRY');
  expect(screen.queryByText('Scroll To Top')).not.toBeOnTheScreen();
  fireEvent.press(retry);
  await screen.findByText("Today's Overview");
  await screen.findByText('Scroll To Top');
  expect(screen.queryByText('RETRY')).not.toBeOnTheScreen();
});

test('widgets that the server no longer lists do not stand for those that it does', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next(metadata(['kpis']));
  openHome();
  await screen.findByText('Scroll To Top');
  marketplace.next(metadata(['graph']));
  marketplace.next({path: 'Dashboard_getGraph', status: 500, body: {}});
  await pullToRefresh();
  await screen.findByText('RETRY');
  expect(screen.queryByText('Scroll To Top')).not.toBeOnTheScreen();
});

test('an odd list of widgets leaves the rest, and RETRY brings the right one', async () => {
  const marketplace = await openMarketplace('demo');
  expectBrokenPiece();
  marketplace.next(metadata([null]));
  openHome();
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText('Your Dashboard');
  expect(screen.getByLabelText('Pickup OTC')).toBeOnTheScreen();
});

test('a shop that is not open yet shows what is left to do, until that is done', async () => {
  const goTo = watchAppState();
  const marketplace = await openMarketplace('onboarding');
  openHome();
  await waitFor(() =>
    expect(marketplace.calls.map(({query}) => query.section)).toContain('ONBOARDING'),
  );
  expect(screen.queryByText('Your Dashboard')).not.toBeOnTheScreen();

  marketplace.next({...metadata(['kpis']), times: 9});
  await goTo('background');
  await goTo('active');
  await screen.findByText('Your Dashboard');
});
