import {clearCookies, setCookies} from '@/platform/cookies';
import {envConfig} from '@/runtime/config';
import {downloadFile} from '@/runtime/files';
import {resetAllUserStores} from '@/runtime/storage';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {keepDashboardPage, openDashboardSession} from './dashboardSession';
import {extractPageUrl} from './loadTiming';
import {enrichUriWithRouteParams} from './pageAddress';
import {isOnDashboard} from './pageHost';
import {obeyPage, parsePageMessage} from './pageMessages';

jest.mock('@/runtime/files', () => ({downloadFile: jest.fn()}));

const dashboard = envConfig.DASHBOARD_ORIGIN;

test.each([
  ['https://d.test/p?a=1&b=2', {b: 3, c: 4}, 'https://d.test/p?a=1&b=3&c=4'],
  ['https://d.test/p?t=ab==&x=y?z', {}, 'https://d.test/p?t=ab==&x=y?z'],
  ['https://d.test/p', {planId: '1&x=2'}, 'https://d.test/p?planId=1%26x%3D2'],
  ['https://d.test/p', {category: undefined}, 'https://d.test/p?'],
])('%s with %j', (address, params, enriched) => {
  expect(enrichUriWithRouteParams(address, params)).toBe(enriched);
});

test.each([
  ['https://d.test/x', true],
  ['https://sub.d.test/x', true],
  ['https://evil.test/?d.test', false],
  ['https://evil-d.test/', false],
  ['https://d.test@evil.test/', false],
  ['javascript:alert("d.test")', false],
  ['ovsellerapp://orders', false],
])('%s is on the dashboard: %s', (address, isOurs) => {
  expect(isOnDashboard(address, 'd.test')).toBe(isOurs);
});

test.each([
  [
    'https://d.test/index.html#dashboard/payments/overview?tab=settled',
    'dashboard/payments/overview',
  ],
  ['https://d.test/help', 'https://d.test/help'],
  ['https://d.test/#?a=1', 'https://d.test/#?a=1'],
])('%s is traced as %s', (address, name) => {
  expect(extractPageUrl(address)).toBe(name);
});

test('only the dashboard may save pictures, and two of one second get two names', () => {
  jest.useFakeTimers({now: new Date(2024, 2, 9, 14, 5, 7)});
  const data = JSON.stringify({id: 'downloadBase64Image', action: 'data:image/png;base64,AA=='});
  const messages = [
    {data, url: 'https://evil.test'},
    {data, url: dashboard},
    {data},
    {data: 'not JSON', url: dashboard},
    {data: '{"id":"constructor"}', url: dashboard},
  ];
  messages.forEach(message => obeyPage(parsePageMessage(message) ?? {}));
  expect(jest.mocked(downloadFile).mock.calls.map(([, name]) => name)).toEqual([
    'image_9_3_2024-14_5_7.png',
    'image_9_3_2024-14_5_7_2.png',
  ]);
  jest.useRealTimers();
});

describe('the cookies of the dashboard', () => {
  const settled = () => new Promise(resolve => setTimeout(resolve, 20));
  beforeEach(() => jest.clearAllMocks());

  test('a page that closes over another one leaves it signed in', async () => {
    const closeFirst = keepDashboardPage();
    const closeSecond = keepDashboardPage();
    closeSecond();
    await settled();
    expect(clearCookies).toHaveBeenCalledTimes(1);
    closeFirst();
    await settled();
    expect(clearCookies).toHaveBeenCalledTimes(2);
  });

  test('are set for all its hosts, while the page is open that asked for them', async () => {
    const marketplace = await openMarketplace('demo');
    const close = keepDashboardPage();
    await openDashboardSession('PROFILE');
    const [[address, [cookie]]] = jest.mocked(setCookies).mock.calls;
    expect(address).toBe('https://localhost');
    expect(cookie).toMatch(/^sd_session=S1.*;domain=localhost$/);

    marketplace.next({path: '/user/webdashboard_session', body: {cookies: null}});
    expect((await openDashboardSession('PROFILE')).error).toBeDefined();

    jest.clearAllMocks();
    const answer = moment();
    marketplace.next({path: '/user/webdashboard_session', after: answer.comes});
    const session = openDashboardSession('PROFILE');
    await settled();
    close();
    answer.come();
    expect((await session).data).toBeDefined();
    expect(setCookies).not.toHaveBeenCalled();
  });

  test('are not set for the next seller, whose page is open by then', async () => {
    const marketplace = await openMarketplace('demo');
    const answer = moment();
    marketplace.next({path: '/user/webdashboard_session', after: answer.comes});
    const session = openDashboardSession('PROFILE');
    await settled();
    resetAllUserStores();
    const close = keepDashboardPage();
    answer.come();
    await session;
    expect(setCookies).not.toHaveBeenCalled();
    close();
  });
});
