/*
 * Feeds the bar a server list with gaps, a null entry and a tab without icon or events, and checks
 * that the one real tab is drawn and still opens its route.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {graphQLClient} from '@/runtime/graphql';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchWay} from '@test/watchWay';
import BottomTabs from './BottomTabs';

test('what the server leaves out of the tabs costs neither the bar nor the way on', async () => {
  const {next} = await openMarketplace('demo');
  // Empties the Apollo cache, so that no earlier answer stands in for the list queued below.
  await graphQLClient.clearStore();
  const trackingData = {name: 'sales', events: null, additionalProperties: null};
  const tab = {name: 'SalesMap', label: 'Sales', icon: null, trackingData};
  next({path: 'getBottomNav', body: {data: {getBottomNav: [null, tab]}}});
  const way = watchWay();
  renderFeature('Homepage', BottomTabs);
  await waitFor(() => expect(screen.getAllByRole('tab')).toHaveLength(1));
  fireEvent.press(screen.getByText('Sales'));
  expect(way()).toMatchObject({name: 'SalesMap'});
});
