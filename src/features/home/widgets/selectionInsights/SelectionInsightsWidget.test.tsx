import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import dayjs from 'dayjs';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchWay} from '@test/watchWay';
import {defaultDCSConfig} from '@/runtime/stores';
import {selectionRows} from './selectionRows';
import {SelectionInsightsWidget} from './SelectionInsightsWidget';

const child = {
  rowId: null,
  text: 'Row',
  boldText: null,
  tag: null,
  rightIcon: null,
  mobileDeepLink: null,
  dcsCheck: null,
  start_date: null,
  end_date: null,
};

test.each([
  ['no conditions', {}, true],
  ['a flag that is on', {dcsCheck: 'enableBottomNavigation'}, true],
  ['a flag that is off', {dcsCheck: 'mobileAppStories'}, false],
  ['a flag that nobody knows', {dcsCheck: 'constructor'}, false],
  ['its first day today', {start_date: '15-03-2024', end_date: '31-03-2024'}, true],
  ['its last day today', {start_date: '01-03-2024', end_date: '15-03-2024'}, false],
  ['its first day tomorrow', {start_date: '16-03-2024', end_date: '31-03-2024'}, false],
  ['only a first day', {start_date: '16-03-2024'}, true],
])('a row with %s', (_condition, conditions, isShown) => {
  const section = {heading: 'New', isVisible: true, children: [{...child, ...conditions}]};
  const config = {title: 'Selection', icon: null, selectionWidget: {list: [section]}};
  const rows = selectionRows(config, defaultDCSConfig, dayjs('2024-03-15'));
  expect(rows).toHaveLength(isShown ? 1 : 0);
});

test('a row of the sheet closes it and opens its product group; one without a link says why', async () => {
  await openMarketplace('demo');
  renderFeature('Homepage', SelectionInsightsWidget);
  const way = watchWay();
  fireEvent.press(await screen.findByText('1 more insight'));
  fireEvent.press(await screen.findByText('Price ranges that few shops serve'));
  const reason =
    'For detailed Selection Insights, use a desktop device. This will soon be available in the app version.';
  expect(await screen.findByText(reason)).toBeOnTheScreen();

  fireEvent.press(screen.getAllByText('Products that other shops have sold out')[1]);
  expect(way()).toMatchObject({
    name: 'AttributeInsights',
    params: {tab: 'out_of_stock_product_recommendation'},
  });
  await waitFor(() =>
    expect(screen.queryByText('Price ranges that few shops serve')).not.toBeOnTheScreen(),
  );
});

const impactOf = (percentage_growth: number) => ({
  selection_getProductOpportunityImpact: {
    listing_count: 0,
    percentage_growth,
    units: 64,
    gmv: 48_200,
    listing_count30d: 0,
    units30d: 64,
    gmv30d: 48_200,
  },
});

test.each([
  ['more than 5%: its card stands alone', 5.01, 1],
  ['5%: there is no widget', 5, 0],
])('without a list, and a programme that brings %s', async (_what, growth, cards) => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'Homepage_getSelectionList', status: 500, body: {}});
  marketplace.next({
    path: 'Selection_getProductOpportunityImpact',
    body: {data: impactOf(growth)},
  });
  renderFeature('Homepage', SelectionInsightsWidget);
  await waitFor(() => expect(screen.UNSAFE_queryAllByProps({'aria-busy': true}).length).toBe(0));
  expect(screen.queryAllByText('Add more Zestora Selection')).toHaveLength(cards);
});
