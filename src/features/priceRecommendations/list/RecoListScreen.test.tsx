import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {type ConnectedMarketplace} from '@sandbox/inProcess';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {asyncStore} from '@/platform/asyncStore';
import {graphQLClient} from '@/runtime/graphql/client';
import {whileChanging} from '@/runtime/renewal';

const open = async (params?: object) => {
  const marketplace = await openMarketplace('demo');
  await openRoute('PriceRecommendations', {screen: 'RecoList', params});
  return marketplace;
};

/** What the list was asked for, by the fields that it was filtered by. */
const searches = ({calls}: ConnectedMarketplace) =>
  calls
    .filter(({text}) => text.includes('"GetInsightList"'))
    .map(({text}) => {
      const {filter_by} = JSON.parse(text).variables.searchFilters as {
        filter_by: {field_name: string; values: string[]}[];
      };
      return Object.fromEntries(filter_by.map(({field_name, values}) => [field_name, values]));
    });

test('prices are found by product tag, strategy and filter; the last choice counts', async () => {
  const marketplace = await open({insightTag: 'TOP_PERFORMING', defaultModel: 'win_buy_now'});
  const tags = ['TOP_PERFORMING'];
  await screen.findAllByText('Accept');
  expect(searches(marketplace)).toEqual([{tags, insight_super_type: ['win_buy_now']}]);

  fireEvent.press(screen.getByLabelText('Sort and filter'));
  fireEvent.press(await screen.findByText('Brand'));
  const [{props}] = await screen.findAllByRole('checkbox');
  const brand = props.accessibilityLabel as string;
  fireEvent.press(screen.getByText(brand));
  fireEvent.press(screen.getAllByText('Apply')[0]);
  await screen.findByLabelText('Sort and filter, filters applied');

  marketplace.next({path: 'GetInsightList', delay: 50});
  fireEvent.press(screen.getByText('In Carts'));
  fireEvent.press(screen.getByText('Get Value Tags'));
  await screen.findByText('All Tags');
  await waitFor(() =>
    expect(searches(marketplace).at(-1)).toEqual({
      brand: [brand],
      tags,
      value_tags: expect.arrayContaining(['hot_deal', 'saver_deal_event']),
    }),
  );
});

test('the first prices wait neither for the groups nor for the strategies, and stay when these come', async () => {
  const marketplace = await openMarketplace('demo');
  for (const path of ['GetInsightTags', 'GetInsightBuckets']) marketplace.next({path, delay: 9000});
  await openRoute('PriceRecommendations', {screen: 'RecoList'});
  await screen.findAllByText('Accept');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByRole('tab', {name: 'Top Performing'});
  expect(searches(marketplace)).toHaveLength(1);
});

const topPerforming = {
  key: 'TOP_PERFORMING',
  label: 'Top Performing',
  aggregation_count: '3',
  sub_aggregation_name: null,
  buckets: null,
};
const aggregations = [
  {aggregation_name: 'tags-based', buckets: [topPerforming]},
  {aggregation_name: 'impact-based', buckets: []},
];
const onlyTopPerforming = {data: {metrics_insightSearch: {aggregations}}};

test('the group in front stays there when another one is done with', async () => {
  const marketplace = await open();
  expect(await screen.findByRole('tab', {name: 'All Products'})).toBeSelected();
  marketplace.next({path: 'GetInsightTags', body: onlyTopPerforming});
  await act(() => whileChanging(['listings'], async () => {}));
  await waitFor(() => expect(screen.queryByText('High Impact')).not.toBeOnTheScreen());
  expect(screen.getByRole('tab', {name: 'All Products'})).toBeSelected();
});

test('a seller without "High Impact" stays where he reads when the groups come, and begins with them next time', async () => {
  const marketplace = await openMarketplace('demo');
  const visit = async () => {
    marketplace.next({path: 'GetInsightTags', body: onlyTopPerforming, delay: 9000});
    await openRoute('PriceRecommendations', {screen: 'RecoList'});
    await screen.findAllByText('Accept');
    const isInFront = () => screen.getByRole('tab', {selected: true}).props.accessibilityLabel;
    const atFirst = isInFront();
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(screen.queryByText('High Impact')).not.toBeOnTheScreen();
    expect(isInFront()).toBe(atFirst);
    return atFirst as string;
  };
  expect(await visit()).toBe('All Products');
  screen.unmount();
  await graphQLClient.clearStore();
  expect(await visit()).toBe('Top Performing');
});

test('nobody reads that there are no prices before the strategies are known', async () => {
  const marketplace = await openMarketplace('demo');
  const none = {data: {metrics_insightSearch: {insights_list: []}}};
  marketplace.next({path: 'GetInsightList', body: none});
  const noTags = {metrics_insightSearch: {aggregations: []}, metrics_fetchPriceRecoConfig: null};
  marketplace.next({path: 'GetInsightBuckets', body: {data: noTags}, delay: 9000});
  await openRoute('PriceRecommendations', {screen: 'RecoList'});
  await waitFor(() => expect(searches(marketplace)).toHaveLength(1));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.queryByText('No items found.')).not.toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await screen.findAllByText('Accept');
  expect(searches(marketplace).at(-1)).toEqual({});
});

test('groups and strategies that fail can be asked for again at once', async () => {
  const marketplace = await openMarketplace('demo');
  for (const path of ['GetInsightTags', 'GetInsightBuckets']) marketplace.next({path, status: 500});
  await openRoute('PriceRecommendations', {screen: 'RecoList'});
  await screen.findAllByText('Accept');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByRole('tab', {name: 'Top Performing'});
  await screen.findAllByText('In Carts');
  expect(screen.queryByText('RETRY')).not.toBeOnTheScreen();
});

test('where a strategy has nothing to recommend, others may', async () => {
  const marketplace = await openMarketplace('demo');
  const body = {data: {metrics_insightSearch: {insights_list: null}}};
  marketplace.next({path: 'GetInsightList', body});
  await openRoute('PriceRecommendations', {screen: 'RecoList'});
  fireEvent.press(await screen.findByText('See all pricing strategies'));
  await screen.findAllByText('Accept');
});

test('of a recommendation without a price nothing is sent before the seller has named one', async () => {
  const marketplace = await openMarketplace('demo');
  const fields = ['insight_sub_type', 'insight_super_type', 'insight_super_type_label'];
  const records = ['product', 'average_settlement_calc', 'enriched', 'insight', 'misc', 'impact'];
  const names = [...fields, ...records.map(name => `${name}_attributes`)];
  const insight = {
    id: 'I1',
    entity_id: 'L1',
    ...Object.fromEntries(names.map(name => [name, null])),
  };
  const body = {data: {metrics_insightSearch: {insights_list: [insight]}}};
  marketplace.next({path: 'GetInsightList', body});
  await openRoute('PriceRecommendations', {screen: 'RecoList'});
  fireEvent.press(await screen.findByText('Accept'));
  await screen.findByText('Current Listing Price: ₹--', {exact: false});
  expect(screen.getByRole('button', {name: 'ACCEPT NEW PRICE'})).toBeDisabled();
});

test('a price that was accepted leaves all lists, and is followed by a question now and then', async () => {
  await asyncStore.setItem('show_price_reco_confirm_dialog', '1');
  await asyncStore.setItem('FEEDBACK_price_reco', JSON.stringify({currentAttempts: 2}));
  await open({insightTag: 'ALL'});
  const [{props}] = await screen.findAllByText(/\(.+\)$/);
  const title = props.children as string;
  fireEvent.press(screen.getAllByText('Accept')[0]);
  await screen.findByText('Please rate the new Price recommendation experience');
  await screen.findByText('New listing price applied');
  expect(screen.queryByText(title)).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('All Pricing Strategies'));
  expect(screen.queryByText(title)).not.toBeOnTheScreen();
});

test('a value tag gives way to all with its last price', async () => {
  await asyncStore.setItem('show_price_reco_confirm_dialog', '1');
  const marketplace = await open({insightTag: 'TOP_PERFORMING'});
  fireEvent.press(await screen.findByText('All Tags'));
  fireEvent.press(await screen.findByText('Hot Deal (1)'));
  await waitFor(() => expect(screen.getAllByText('Accept')).toHaveLength(1));
  fireEvent.press(screen.getByText('Accept'));
  await screen.findByText('All Tags');
  await screen.findAllByText('Accept');

  // Another one for that tag doesn't take the seller back to it.
  marketplace.reset();
  await act(() => whileChanging(['listings'], async () => {}));
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  screen.getByText('All Tags');
});

test('the growth of others is told in words that stand apart', async () => {
  await open();
  await screen.findAllByText('Accept');
  await screen.findByText(/have seen an average sales growth of \d+%!!$/);
});
