import {runInNewContext} from 'node:vm';
import {screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {openOutside} from '@/platform/linkOpener';
import * as platform from '@/platform/WebView';
import {type RootRoute} from '@/routes';
import {envConfig} from '@/runtime/config';
import {navigationRef} from '@/runtime/links';
import {flagStore, getUserHeaders} from '@/runtime/stores';

const WebView = jest.spyOn(platform, 'WebView');

beforeEach(() => jest.clearAllMocks());

test.each<[RootRoute, object | undefined, section: (string | undefined)[], place: string]>([
  ['Profile', undefined, ['PROFILE'], 'profile'],
  ['Galvora', undefined, ['PROFILE'], 'road-to-galvora?utm_source=webview'],
  ['SalesMap', undefined, [], 'growth/sales-heat-map'],
  ['SellerPalvaro', undefined, ['SELLER_PALVARO'], 'partner-services/home'],
  ['BrivoInsights', undefined, ['GROWTH', 'SELLER_INSIGHTS'], 'growth/seller-insights'],
  [
    'CustomerFeedbackInsights',
    {screen: 'tab'},
    [],
    'listings-management/customerFeedbackInsightsDashboard?page=portfolio&listingState=ACTIVE',
  ],
  [
    'CustomerFeedbackInsights',
    {page: 'listing_level_insights'},
    [],
    'listings-management/customerFeedbackInsightsDashboard?page=listing_level_insights&listingState=ACTIVE',
  ],
  [
    'AttributeInsights',
    {tab: 'a&b=c'},
    ['ZESTORA'],
    'selection-insights?utm_source=app&source=nav_app&tab=a%26b%3Dc',
  ],
  [
    'GrowthPlans',
    {screen: 'PlansPage'},
    ['GROWTH', 'GROWTH_PLAN'],
    'growth/plans?touch_point=mobile_app',
  ],
  [
    'GrowthPlans',
    {
      screen: 'PlansPage',
      params: {category: 'A&B', plan_type: '', touch_point: 'post_payment_mobile_app'},
    },
    ['GROWTH', 'GROWTH_PLAN'],
    'growth/plans?touch_point=post_payment_mobile_app&category=A%26B',
  ],
  ['Gamification', undefined, ['PROFILE'], 'challenges/home-page'],
  ['Gamification', {page: 'task_list'}, ['PROFILE'], 'challenges/home-page?page=task_list'],
  [
    'Gamification',
    {page: 'task_list', badgeId: 'a#b&c', utm_source: 'hp'},
    ['PROFILE'],
    'challenges/task-list?page=task_list&badgeId=a%23b%26c&utm_source=hp',
  ],
  ['SDWebview', undefined, ['PROFILE', 'MANAGE_PROFILE'], 'profile'],
  [
    'SDWebview',
    {
      section: 'SUPPORT',
      subsection: 'x',
      url: `${envConfig.DASHBOARD_ORIGIN}/index.html#dashboard/tax`,
    },
    ['SUPPORT', 'x'],
    'tax',
  ],
])('%s with %j', async (name, params, [section, subsection], place) => {
  const marketplace = await openMarketplace('demo');
  await openRoute(name, params);
  await screen.findByText(`${envConfig.DASHBOARD_ORIGIN}/index.html#dashboard/${place}`);
  const session = marketplace.calls.find(({path}) => path === '/user/webdashboard_session');
  expect(session?.query).toEqual(JSON.parse(JSON.stringify({section, subsection})));
});

test('a link to pay for no plan leads to the plans, with no blank page beneath them', async () => {
  await openMarketplace('demo');
  const open = (planId: string) =>
    openRoute('GrowthPlans', {
      screen: 'PaymentRedirectionPage',
      params: {planCategory: 'ADS', planId},
    });
  await open('twelve');
  await screen.findByText(/growth\/plans\?touch_point=mobile_app&category=ADS$/);
  expect(navigationRef.canGoBack()).toBe(false);
  screen.unmount();
  await open('12abc');
  await screen.findByText(/growth\/payment\?planCategory=ADS&planId=12abc&/);
});

test("a link can neither lead to another site nor write into the page's bar", async () => {
  await openMarketplace('demo');
  flagStore.setState({keys: {enableBottomNavigation: false}});
  await openRoute('SDWebview', {
    title: 'Account blocked',
    url: 'https://evil.test/seller.orvanta.test',
  });
  await screen.findByText(`${envConfig.DASHBOARD_ORIGIN}/index.html#dashboard/profile`);
  expect(screen.getByText('Seller Dashboard')).toBeOnTheScreen();
  expect(openOutside).not.toHaveBeenCalled();
});

test('a page of another site that the server names opens outside', async () => {
  const marketplace = await openMarketplace('demo');
  const web_dashboard_url = 'https://partner.test/home';
  marketplace.next({
    path: '/user/webdashboard_session',
    body: {cookies: ['sd_session=S1'], web_dashboard_url},
  });
  await openRoute('SDWebview', undefined, ['Homepage']);
  await waitFor(() => expect(openOutside).toHaveBeenCalledWith(web_dashboard_url));
  expect(WebView).not.toHaveBeenCalled();
});

/** What the page's script leaves in the page at an address. */
function runScript(address: string, page: object = {}) {
  const {injectedJavaScript = ''} = WebView.mock.lastCall![0];
  const window: Record<string, unknown> = {};
  runInNewContext(injectedJavaScript, {location: new URL(address), window, ...page});
  return window;
}

test('only pages of the dashboard are handed the session', async () => {
  await openMarketplace('demo');
  await openRoute('Profile');
  await waitFor(() => expect(WebView).toHaveBeenCalled());
  expect(runScript(envConfig.DASHBOARD_ORIGIN)).toEqual({
    appSessionID: getUserHeaders().session_id,
    isNativeApp: true,
  });
  const {host, hostname} = new URL(envConfig.DASHBOARD_ORIGIN);
  for (const address of [`https://evil.test/${host}`, `https://evil${hostname}/`, 'data:,x']) {
    expect(runScript(address)).toEqual({});
  }
});

test('a page of another site opens outside, also when it has loaded before it was refused', async () => {
  await openMarketplace('demo');
  await openRoute('Profile');
  await waitFor(() => expect(WebView).toHaveBeenCalled());
  const [{ref, shouldLoad, onPlaceChange}] = WebView.mock.lastCall!;
  const leavePage = jest.fn();
  Object.assign(ref as object, {current: {leavePage}});
  const place = `${envConfig.DASHBOARD_ORIGIN}/index.html#dashboard/tax`;
  const opened = () => jest.mocked(openOutside).mock.calls.flat();
  expect(shouldLoad?.(place)).toBe(true);

  expect(shouldLoad?.('https://evil.test/')).toBe(false);
  onPlaceChange?.({url: 'https://evil.test/', canGoBack: true});
  expect([opened(), leavePage.mock.calls.length]).toEqual([['https://evil.test/'], 1]);

  onPlaceChange?.({url: place, canGoBack: false});
  // A phone tells of the beginning and of the end of a load.
  onPlaceChange?.({url: 'https://evil.test/form', canGoBack: true});
  onPlaceChange?.({url: 'https://evil.test/form', canGoBack: true});
  expect([opened().slice(1), leavePage.mock.calls.length]).toEqual([['https://evil.test/form'], 2]);
});

test('a vertical is preselected as text, whatever it holds', async () => {
  await openMarketplace('demo');
  const selectedAspVertical = `"kurta"'\\); alert(1)`;
  await openRoute('BrivoInsights', {selectedAspVertical});
  await waitFor(() => expect(WebView).toHaveBeenCalled());
  const items: Record<string, string> = {__appData: '{"kept":1}'};
  runScript(envConfig.DASHBOARD_ORIGIN, {
    sessionStorage: {
      getItem: (name: string) => items[name],
      setItem: (name: string, text: string) => (items[name] = text),
    },
  });
  expect(JSON.parse(items.__appData)).toEqual({kept: 1, ASPVertical: selectedAspVertical});
});
