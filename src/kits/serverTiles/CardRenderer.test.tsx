import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {TabProvider, useTabContext} from '@/shell/navigation';
import {Text} from '@/ui/text';
import {CardRenderer, cardTileTracker} from '.';
import {type CardConfig, type Features, type TileListItem, type TileProp} from './records';
import {SkeletonShimmer} from './tiles/SkeletonShimmer';

const cardOf = (props: TileProp[], features: Features = {}, group: Partial<TileListItem> = {}) => ({
  id: 'card',
  type: 'TILE' as const,
  properties: {features, listItems: [{subtype: 'row' as const, props, ...group}]},
});

const show = (...cards: CardConfig[]) =>
  renderFeature('More', () => <CardRenderer cardData={cards} />);

const named = (...names: string[]): TileProp[] => names.map(content => ({content}));

test('a strip opens its first view, then the one that is pressed', () => {
  const View = () => <Text>{`shows ${useTabContext().activeView}`}</Text>;
  const views = ['orders', 'returns'].map(name => ({
    content: name,
    navigationPath: name,
    renderType: 'renderComponent',
  }));
  renderFeature('Orders', () => (
    <TabProvider>
      <CardRenderer cardData={[{...cardOf(views), type: 'HTILE'}]} />
      <View />
    </TabProvider>
  ));
  screen.getByText('shows orders');
  fireEvent.press(screen.getByText('returns'));
  screen.getByText('shows returns');
});

test('a long group begins folded, and counts only tiles that have something to tell', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'sellerMetrics', body: {data: {sellerMetrics: null}}});
  const silent = {content: 'silent', apiId: 'qualityInsights'};
  show(cardOf([silent, ...named('one', 'two')], {hasShowMore: true}), {
    ...cardOf(named('1', '2', '3'), {hasShowMore: true, showMoreThreshold: 0}),
    id: 'long',
  });
  await screen.findByText('two');
  expect(screen.queryByText('silent')).not.toBeOnTheScreen();
  expect(screen.queryByText('3')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('View all'));
  screen.getByText('3');
  screen.getByText('View less');
});

test('a tile waits for its figures, and goes when there are none', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'metrics_mazzorMinMaxDates', status: 500, body: {}, times: 2});
  const variables = {'{$currentSales}': 'NA'};
  show(cardOf([{content: 'Sales {$currentSales}', apiId: 'brivoInsightsSales', variables}]));
  const isBusy = () => screen.UNSAFE_queryAllByType(SkeletonShimmer).length > 0;
  expect(isBusy()).toBe(true);
  await waitFor(() => expect(isBusy()).toBe(false));
  expect(screen.queryByText(/^Sales/)).not.toBeOnTheScreen();
  expect(marketplace.calls.some(({text}) => text.includes('MazzorMetricsSearch'))).toBe(false);
});

test('another list can take the place of the first, whatever its tiles ask for', async () => {
  await openMarketplace('demo');
  const wallet = {content: 'Wallet {$walletBalance}', apiId: 'advertisement'};
  const score = {content: 'Score {$sellerScore}', apiId: 'qualityInsights'};
  const filled = (tile: TileProp) => ({
    ...tile,
    variables: {'{$walletBalance}': '', '{$sellerScore}': ''},
  });
  let replace = () => {};
  renderFeature('More', () => {
    const [tiles, setTiles] = useState([wallet]);
    replace = () => setTiles([score, wallet]);
    return <CardRenderer cardData={[cardOf(tiles.map(filled))]} />;
  });
  await screen.findByText('Wallet 4.3K');
  act(replace);
  screen.getByText('Wallet 4.3K');
  await screen.findByText('Score 78.4');
});

test('presses are reported by the names that the server gives', () => {
  const tracking = (name: string, events: string[], screenName?: string) => ({
    trackingData: {name, events, additionalProperties: {screenName}},
  });
  const group = {cardRedirectTo: 'nowhere', ...tracking('all', [], 'growthApp')};
  const target = jest.spyOn(cardTileTracker, 'target');
  show(
    cardOf(
      [
        {content: 'Offers', ...tracking('offers', [], 'growthApp')},
        {content: 'Ads', ...tracking('ads', [])},
      ],
      {cardViewAll: true},
      group,
    ),
  );
  ['Offers', 'Ads', 'View All'].forEach(text => fireEvent.press(screen.getByText(text)));
  expect(target.mock.calls.map(([name]) => name)).toEqual([
    'growthApp:offers:click',
    'default:ads:click',
  ]);
});

test('a card with an odd record takes no other along', () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const odd = cardOf([null as unknown as TileProp]);
  show(
    odd,
    {...cardOf(named('Logout')), id: 'account'},
    {...cardOf([], {}, {props: null}), id: 'none'},
  );
  screen.getByText('Logout');
});

test('a card without tiles says so', () => {
  show({id: 'empty', type: 'TILE', label: 'Support', properties: {listItems: []}});
  screen.getByText('Support');
  screen.getByText('Not able to load the list, please try again later!');
});

test.each([
  ['an empty wallet says so', 'advertisement', 'walletBalance', '0'],
  [
    'grown sales point up, however many digits they have',
    'brivoInsightsSales',
    'varIconSales',
    'chevronUp',
  ],
])('%s', async (_, apiId, figure, shown) => {
  const marketplace = await openMarketplace('demo');
  const week = (gross_amount: string) => ({
    __typename: 'MazzorMetrics',
    data: [
      {
        __typename: 'SellMoreAggregatedView',
        gross_units: 250,
        gross_amount,
        derived_metrics: null,
        timestamp: null,
      },
    ],
    date_range: null,
    has_exceptional_context: null,
    interval: null,
    pivot: null,
    seller_id: null,
  });
  marketplace.next({path: 'pla/wallet', body: {available_amount: 0}});
  marketplace.next({
    path: 'MazzorMetricsSearch',
    body: {data: {current: week('100000'), prev: week('99999')}},
  });
  const placeholder = `{$${figure}}`;
  show(cardOf([{content: `Tile ${placeholder}`, apiId, variables: {[placeholder]: ''}}]));
  await screen.findByText(`Tile ${shown}`);
});
