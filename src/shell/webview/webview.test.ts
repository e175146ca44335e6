/*
 * Checks the plain functions behind the web views: how addresses are built, judged and shortened,
 * what a page load reports, and which page messages lead to a saved picture. The file download is
 * mocked, so the last test can read the names that would have been used.
 */
import {envConfig} from '@/runtime/config';
import {downloadFile} from '@/runtime/files';
import {moEngageCalls} from '@/platform/moengage.web';
import {extractPageUrl, loadTiming} from './loadTiming';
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
  // A replaced key keeps its place in the map, so `b=3` stays ahead of `c=4`. A parameter that is
  // undefined adds no pair, but the question mark is written all the same.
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
  // The host is compared, not the text: what stands before an "@" is user info, and the dot in the
  // suffix check lets `sub.d.test` in but keeps `evil-d.test` out.
  expect(isOnDashboard(address, 'd.test')).toBe(isOurs);
});

test.each([
  [
    'https://d.test/index.html#dashboard/payments/overview?tab=settled',
    'dashboard/payments/overview',
  ],
  ['https://d.test/help', 'https://d.test/help'],
  ['https://d.test/#?a=1', 'https://d.test/'],
])('%s is traced as %s', (address, name) => {
  // With nothing left behind the "#", the name falls back to the page before it.
  expect(extractPageUrl(address)).toBe(name);
});

test('what a bank writes into the address of a payment stays out of the analytics', () => {
  const timing = loadTiming();
  const page = 'https://bank.test/pay;session=SECRET?txn=SECRET#step/two?token=SECRET';
  timing.start(page);
  // It has to be the address that was started, since a load that ends on another one reports no
  // time.
  timing.end(page);
  const [, attributes] = moEngageCalls.at(-1)!.args;
  expect(attributes).toMatchObject({domain: 'bank.test', url: 'https://bank.test/pay#step/two'});
});

test('only the dashboard may save pictures, and two of one second get two names', () => {
  // Months count from 0, so 2 is March and the name says 3.
  jest.setSystemTime(new Date(2024, 2, 9, 14, 5, 7));
  const data = JSON.stringify({id: 'downloadBase64Image', action: 'data:image/png;base64,AA=='});
  const messages = [
    {data, url: 'https://evil.test'},
    {data, url: dashboard},
    {data: data.replace('AA', 'BB')}, // nobody knows whose
    {data, url: dashboard},
    {data: 'not JSON', url: dashboard},
    {data: '{"id":"constructor"}', url: dashboard},
  ];
  // A refused or unreadable message becomes an empty record, which has no `id` and asks for
  // nothing. "constructor" is an `id`, but not an own key of the request table.
  messages.forEach(message => obeyPage(parsePageMessage(message) ?? {}));
  const picture = 'data:image/png;base64,AA==';
  expect(jest.mocked(downloadFile).mock.calls.map(([from, name]) => [from, name])).toEqual([
    [picture, 'image_9_3_2024-14_5_7.png'],
    [picture, 'image_9_3_2024-14_5_7_2.png'],
  ]);
});
