import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {openURL} from '@/runtime/links';
import {alert} from '@/ui/overlays';
import {type InsightWidget} from './requests';

jest.mock('@/runtime/links', () => ({
  ...jest.requireActual<object>('@/runtime/links'),
  openURL: jest.fn(),
}));
jest.mock('@/ui/overlays/alert', () => ({alert: jest.fn()}));
beforeEach(() => jest.clearAllMocks());

type Link = {widget: string} & Record<string, string>;

async function openPage(widgets: (InsightWidget | null)[], params: Link = {widget: 'W'}) {
  const marketplace = await openMarketplace('demo');
  const body = {page_title: 'My shop', containers: [null, {widgets}, {widgets: null}]};
  marketplace.next({path: `/metrics/detail/${encodeURIComponent(params.widget)}`, body});
  await openRoute('Performance', {screen: 'MetricDetails', params});
  await screen.findByText('My shop');
  return marketplace;
}

const options = (...values: string[]) =>
  values.map(value => ({display_name: `Show ${value}`, query_param_value: value}));

const sales = (period: string, goods: string): InsightWidget => ({
  widget_type: 'DETAILS',
  title: 'Sales',
  primary_callout: `${goods} in ${period} days`,
  secondary_callout: 'Units',
  menu_filter: {
    query_param_key: 'period',
    default_filter_key: period,
    options: options('7', '30'),
  },
  button_filter: {
    query_param_key: 'goods',
    default_filter_key: goods,
    options: options('all', 'pans', 'pots', 'lids', 'cups', 'jars'),
  },
  endpoint: {path: 'metrics/widget/S'},
});

const chosen = () => screen.getByRole('radio', {checked: true});

test('a link decides the page and what is asked of it, but not the address', async () => {
  const {calls} = await openPage([], {widget: '../user/logout?x=', period: '7'});
  const [{path, query}] = calls.filter(({path}) => path.startsWith('/metrics'));
  expect(path).toBe(`/metrics/detail/${encodeURIComponent('../user/logout?x=')}`);
  expect(query).toEqual({period: '7'});
});

test('of two quick choices both count, and the answer to the first changes nothing', async () => {
  const {next, calls} = await openPage([sales('7', 'all')]);
  let answerFirst = () => {};
  const after = new Promise<void>(resolve => (answerFirst = resolve));
  next({path: '/widget/S', body: sales('7', 'pans'), after});
  fireEvent.press(screen.getByText('Show pans'));
  expect(within(chosen()).getByText('Show pans')).toBeOnTheScreen();

  next({path: '/widget/S', body: sales('30', 'pans')});
  fireEvent.press(screen.getByLabelText('Select time range'));
  fireEvent.press(await screen.findByText('Show 30'));
  expect(await screen.findByText('pans in 30 days')).toBeOnTheScreen();
  await act(async () => answerFirst());
  expect(screen.getByText('pans in 30 days')).toBeOnTheScreen();
  expect(alert).not.toHaveBeenCalled();
  expect(calls.slice(-2).map(({query}) => query)).toEqual([
    {period: '7', goods: 'pans'},
    {period: '30', goods: 'pans'},
  ]);
});

test('a choice that fails goes back, and says so', async () => {
  const {next} = await openPage([sales('7', 'all')]);
  next({path: '/widget/S', status: 500});
  fireEvent.press(screen.getByText('Show pots'));
  await waitFor(() => expect(alert).toHaveBeenCalledWith('Error applying filter'));
  expect(within(chosen()).getByText('Show all')).toBeOnTheScreen();
  expect(screen.getByText('all in 7 days')).toBeOnTheScreen();
});

test('what could change nothing is not offered', async () => {
  await openPage([{...sales('7', 'all'), endpoint: null}]);
  expect(screen.getByText('Show 7')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Select time range')).not.toBeOnTheScreen();
  expect(screen.queryByRole('radio')).not.toBeOnTheScreen();
});

test('more than four choices unfold', async () => {
  await openPage([sales('7', 'all')]);
  expect(screen.getAllByRole('radio')).toHaveLength(4);
  fireEvent.press(screen.getByText('+2 more', {exact: false}));
  expect(screen.getAllByRole('radio')).toHaveLength(6);
});

test('cards tell what they know, 0 included, and lead where they say', async () => {
  const card = {
    title: 'Pan',
    secondary_callout: 'Too small',
    attributes: [{key: 'Returns', value: 0}, null, {key: 'New'}, {}],
    action_link: 'ovsellerapp://listings',
    actions: [null, {action_text: 'Returns', action_link: 'ovsellerapp://returns'}],
  };
  await openPage([
    null,
    {widget_type: 'OF_A_LATER_VERSION'},
    {widget_type: 'CARD_LIST', cards: [card, {title: 'Pot'}, {title: 'Lid'}]},
  ]);
  for (const text of ['Too small', 'Returns:0', 'New']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  fireEvent.press(screen.getByText('Returns'));
  expect(openURL).toHaveBeenLastCalledWith('ovsellerapp://returns');
  fireEvent.press(screen.getByText('Pan'));
  expect(openURL).toHaveBeenLastCalledWith('ovsellerapp://listings');
  expect(openURL).toHaveBeenCalledTimes(2);

  expect(screen.queryByText('Lid')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('Show more (2)'));
  expect(screen.getByText('Lid')).toBeOnTheScreen();
});

test("a page that can't be had says why, and is asked for again", async () => {
  const {next} = await openMarketplace('demo');
  next({path: '/metrics/detail/SALES', status: 404, body: {error_text: 'Back on Monday.'}});
  await openRoute('Performance', {screen: 'MetricDetails', params: {widget: 'SALES'}});
  expect(await screen.findByText('Back on Monday.')).toBeOnTheScreen();
  expect(screen.getByText('Error Occurred', {includeHiddenElements: true})).toBeTruthy();
  next({path: '/metrics/detail/SALES', body: {page_title: 'Sales'}});
  fireEvent.press(screen.getByText('RETRY'));
  expect(await screen.findByText('No Details')).toBeOnTheScreen();
});
