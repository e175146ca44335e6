import {findFocusedRoute} from '@react-navigation/native';
import {getPathFromState, getStateFromPath, linkConfig} from '.';

const config = linkConfig({isLoggedIn: true, isHyperlocalSeller: false});
const order = {id: 'A', items: []};

const inOrders = (name: string, params?: object) => ({
  routes: [{name: 'Homepage'}, {name: 'Orders', state: {routes: [{name}, {name, params}]}}],
  index: 1,
});

test.each([
  [
    'texts, numbers and answers',
    {orderId: 'A 1', count: 2, isNew: false},
    '/orders/detail?orderId=A%201&count=2&isNew=false',
  ],
  ['a record beside an id', {orderId: 'A', order}, '/orders/detail?orderId=A'],
  ['a title of its own', {orderId: 'A', title: 'Late'}, '/orders/detail?orderId=A'],
  ['nothing but a record', {order}, '/orders?at=OrderDetails'],
  ['nothing but a long text', {note: 'x'.repeat(500)}, '/orders?at=OrderDetails'],
  ['no parameters', undefined, '/orders/detail'],
])('the address of a screen with %s', (_kind, params, address) => {
  expect(getPathFromState(inOrders('OrderDetails', params), config)).toBe(address);
});

test('a screen that just opens has the address it keeps', () => {
  const opening = {name: 'Orders', params: {screen: 'OrderDetails', params: {orderId: 'A', order}}};
  expect(getPathFromState({routes: [opening]}, config)).toBe('/orders/detail?orderId=A');
});

test.each([
  ['Orders', 'CreateLabel', {shipmentId: 'S'}, 'OrdersHome'], // no link opens it
  ['Performance', 'MetricDetails', {widget: {id: 1}}, 'PerformanceHome'],
])(
  'a reload of %s / %s without what it needs shows the first screen',
  (name, screen, params, first) => {
    const state = {routes: [{name, state: {routes: [{name: screen, params}]}}]};
    const reloaded = getStateFromPath(getPathFromState(state, config), config);
    expect(reloaded && findFocusedRoute(reloaded)).toMatchObject({name: first});
  },
);

test('a token reaches its screen, but stays in no address', () => {
  const loggedOut = linkConfig({isLoggedIn: false, isHyperlocalSeller: false});
  const state = getStateFromPath('/login/resetPassword?token=t', loggedOut)!;
  expect(findFocusedRoute(state)).toEqual({name: 'ResetPassword', params: {token: 't'}});
  expect(getPathFromState(state, loggedOut)).toBe('/login?at=ResetPassword');
});
