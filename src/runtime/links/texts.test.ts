import {envConfig} from '@/runtime/config';
import {parseDeeplink} from './parseDeeplink';
import {appLink, isAppLink} from './prefixes';
import {updateDeeplink} from './updateDeeplink';
import {updateUniversalLink} from './updateUniversalLink';
import {urlParser} from './urlParser';

const {APP_HOST: H1, APP_HOST_SELLERS: H2} = envConfig;

test.each([
  ['/metrics/detail/w1', '/performance/detail/w1'],
  ['/metrics/metrics', '/performance/metrics'],
  ['/listing-new/detail?id=1', '/listings/detail?id=1'],
  ['/dashboard', '/homepage'],
  ['/forgot_password', '/login?tab=forgot_password'],
  ['/forgot_password?utm_source=mail', '/login?tab=forgot_password&utm_source=mail'],
  ['/sell-online/resetPassword?token=t', '/login/resetPassword?token=t'],
  ['signup', 'login/signup'],
  [`ovsellerapp://${H1}/index.html/metrics`, `ovsellerapp://${H1}/index.html/performance`],
  ['ovsellerapp://signup', 'ovsellerapp://login/signup'],
  [`https://${H2}/signup`, `https://${H2}/login/signup`],
])('the older path %s is known today as %s', (older, today) => {
  expect(updateDeeplink(older)).toBe(today);
});

test.each([
  '/login/signup',
  '/login?tab=forgot_password',
  '/performance/detail/metrics',
  '/orders/detail?orderId=dashboard-1&utm_campaign=signup',
  '/sdwebview?url=https://x.example/dashboard',
  'https://dashboard.example/metrics',
])('%s only holds an old name and stays as it is', link => {
  expect(updateDeeplink(link)).toBe(link);
});

test.each([
  ['road-to-galvora?a=b', 'galvora?a=b'],
  ['home-page?src=mail', 'homepage?src=mail'],
  ['home-page', 'homepage?'],
  ['home-page/extra', undefined],
  ['challenges/home-page?a=b', 'gamification?page=home_page&a=b'],
  ['challenges/task-list', 'gamification?page=task_list&'],
  ['promo/ov/listV2?offerId=a-b-c&x=1', 'promotions/detail?offerId=a:b:c'],
  ['promo/ov/listV2?x=1', 'promotions'],
  ['growth/seller-insights?a=b', 'growth/seller-insights'],
  ['metrics/pricing-recommendations', 'price-reco'],
  [
    'metrics/pricing-recommendations?filter=ALL_PRODUCTS&model=M1&x=1',
    'price-reco?insightTag=ALL&defaultModel=M1',
  ],
  [
    'metrics/pricing-recommendations?source=push&filter=LOW%20A',
    'price-reco?insightTag=LOW%20A&source=push',
  ],
  ['payments', undefined],
])('the dashboard page %s is %s in the app', (page, path) => {
  expect(updateUniversalLink(`/index.html#dashboard/${page}`)).toBe(path);
});

test.each([
  ['ovsellerapp://orders', true],
  [`https://${H2}/orders`, true],
  [`https://${H1}?a=b`, true],
  [`https://${H1}.evil.example/orders`, false],
  [`https://x.example/?back=https://${H1}/orders`, false],
])('%s is a link of the app: %s', (link, isOurs) => {
  expect(isAppLink(link)).toBe(isOurs);
});

test('an address is taken apart without being fooled or failing', () => {
  expect(urlParser.parse('https://u:p@Shop.example:81/a/b?q=a+b%20c&q=2&x#end')).toEqual({
    href: 'https://u:p@Shop.example:81/a/b?q=a+b%20c&q=2&x#end',
    protocol: 'https:',
    host: 'shop.example:81',
    hostname: 'shop.example',
    port: '81',
    origin: 'https://shop.example:81',
    pathname: '/a/b',
    query: {q: 'a b c', x: ''},
    hash: '#end',
  });
  expect(urlParser.parse('https://evil.example\\@shop.example/').hostname).toBe('evil.example');
  expect(urlParser.parse('/orders?a=%').query).toEqual({a: '%'});
});

test('a link made here is read as it was meant', () => {
  expect(parseDeeplink(appLink('growth/seller-insights'))).toMatchObject({
    feature: 'growth',
    screens: ['seller-insights'],
  });
  const params = {defaultModel: 'LOW & FAST', source: 'home'};
  expect(parseDeeplink(appLink('price-reco', params)).query).toEqual(params);
});
