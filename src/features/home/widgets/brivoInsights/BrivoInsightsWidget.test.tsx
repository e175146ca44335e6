import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchWay} from '@test/watchWay';
import {asyncStore} from '@/platform/asyncStore';
import {BrivoInsightsWidget} from './BrivoInsightsWidget';
import {keywords} from './searches/keywords';

const vertical = (key: string) => ({
  vertical_key: key,
  aggregation_count: '1',
  sub_aggregation_name: null,
  value: null,
  buckets: [
    {sub_aggregation_name: 'min_asp', value: 299},
    {sub_aggregation_name: 'max_asp', value: 549},
    {sub_aggregation_name: 'new_customers', value: 1240},
    {sub_aggregation_name: 'new_customer_contribution', value: 18.44},
  ],
});

async function openInsights(verticals: string[]) {
  const marketplace = await openMarketplace('demo');
  const asp = {key: 'asp', aggregation_count: '3', sub_aggregation_name: null};
  const buckets = [{...asp, buckets: verticals.map(vertical)}];
  marketplace.next({path: 'selection_getRecommendedSearchVerticals', status: 500, body: {}});
  marketplace.next({path: 'getInsightCard', status: 500, body: {}});
  marketplace.next({
    path: 'getInsightCard',
    body: {data: {csInsights: {aggregations: [{aggregation_name: null, buckets}]}}},
  });
  return renderFeature('Homepage', BrivoInsightsWidget);
}

test('the vertical once featured stays so, also where other sources fail, until it is gone', async () => {
  const way = watchWay();
  const {unmount} = await openInsights(['saree']);
  await screen.findByText(/^"Saree" ₹299 - ₹549 gained 1\.2K customers \(18\.4% /);
  expect(await asyncStore.getItem('ASPVertical')).toBe('saree');
  unmount();

  const again = await openInsights(['kurta', 'mug', 'saree']);
  fireEvent.press(await screen.findByText(/^"Saree"/));
  again.unmount();

  await openInsights(['kurta', 'mug']);
  await screen.findByText(/^"Kurta"/);
  fireEvent.press(screen.getByText('Explore BRIVO Seller Insights'));
  expect(way()).toMatchObject({
    name: 'Growth',
    params: {screen: 'SellerInsights', params: {selectedAspVertical: 'kurta'}},
  });
});

test('all sources together: two rows, and their words', async () => {
  await openMarketplace('demo');
  renderFeature('Homepage', BrivoInsightsWidget);
  await screen.findByText('3 items added to carts in the past 3 days are now out of stock.');
  await screen.findByText('Clicks on your top 20 products dropped 12.3% last week.');
  expect(screen.queryByText(/Top keywords/)).not.toBeOnTheScreen();
});

test.each([
  [['phone case', 'back cover for phone', 'case'], 'case, phone case'],
  [['a search that alone is longer than the room'], 'a search that alone is longer than the room'],
])('of %j the row shows "%s"', (searches, shown) => expect(keywords(searches)).toBe(shown));
