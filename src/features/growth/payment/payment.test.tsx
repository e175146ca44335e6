import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, DeviceEventEmitter} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';
import * as platform from '@/platform/WebView';
import {envConfig} from '@/runtime/config';
import {navigationRef} from '@/runtime/links';
import {resetNavigation} from '@/shell/navigation';
import {getPaymentAddress} from './requests';

const WebView = jest.spyOn(platform, 'WebView');
const place = () => navigationRef.getCurrentRoute()?.name;
const pressBack = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));

async function openPayment(params: {navigateBackUrl?: string; onAction?: () => void} = {}) {
  const marketplace = await openMarketplace('demo');
  await openRoute('ServiceTxn', undefined, ['MpPayment', 'Rewards']);
  await goTo('MpPayment', {
    screen: 'MpPaymentWeb',
    params: {clientRefId: 'a&b', ...params},
  });
  return marketplace;
}

const pageShown = () => screen.findByText(/#mppayment\/payment\?clientRefId=a%26b$/);

const post = (message: unknown, url = `${envConfig.DASHBOARD_ORIGIN}/index.html`) =>
  act(() => WebView.mock.lastCall![0].onMessage?.({data: JSON.stringify(message), url}));

test('only the payment page itself can end a payment, and once', async () => {
  const onAction = jest.fn();
  await openPayment({onAction});
  await pageShown();
  const paid = {data: {status: 'SUCCESS'}};
  post(paid, 'https://bank.test/3ds');
  expect(place()).toBe('MpPaymentWeb');
  post(paid);
  post(paid);
  expect(place()).toBe('ServiceTransactions');
  expect(onAction.mock.calls).toEqual([[paid]]);
});

test.each([
  ['a result', {data: {status: 'SUCCESS'}}, 'RewardsHome', 'Rewards'],
  ['no result', {data: {}}, 'ServiceTransactions', undefined],
])('%s leads on', async (_case, message, goal, navigateBackUrl) => {
  const onAction = jest.fn();
  await openPayment({navigateBackUrl, onAction});
  await pageShown();
  post(message);
  await waitFor(() => expect(place()).toBe(goal));
  expect(onAction).not.toHaveBeenCalled();
});

test('a payment that is opened over an ended one ends, too', async () => {
  await openPayment({navigateBackUrl: 'Rewards'});
  await pageShown();
  for (const clientRefId of ['R2', 'R3']) {
    post({data: {status: 'SUCCESS'}});
    await waitFor(() => expect(place()).toBe('RewardsHome'));
    const params = {clientRefId, navigateBackUrl: 'Rewards'};
    await goTo('MpPayment', {screen: 'MpPaymentWeb', params});
    await screen.findByText(new RegExp(`clientRefId=${clientRefId}$`));
  }
});

test('back asks before it leaves a payment, but not on a screen that lies over it', async () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  await openPayment();
  await pageShown();
  await goTo('Rewards', {screen: 'RewardsHome'});
  pressBack();
  expect(ask).not.toHaveBeenCalled();
  expect(place()).toBe('MpPaymentWeb');
  pressBack();
  expect(ask.mock.lastCall?.[0]).toBe('Hold on!');
  expect(place()).toBe('MpPaymentWeb');
  act(() => ask.mock.lastCall?.[2]?.find(({text}) => text === 'YES')?.onPress?.());
  await waitFor(() => expect(place()).toBe('ServiceTransactions'));
});

test('an iPhone’s swipe asks, too; the end of the session does not', async () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  await openPayment();
  await pageShown();
  // The outermost of the screens that hold the page would go.
  const held = screen
    .UNSAFE_getAllByType('RNSScreen' as never)
    .find(({props}) => props.preventNativeDismiss);
  ask.mockClear();
  act(() => held?.props.onNativeDismissCancelled({nativeEvent: {dismissCount: 1}}));
  expect(ask.mock.lastCall?.[0]).toBe('Hold on!');
  expect(place()).toBe('MpPaymentWeb');

  ask.mockClear();
  act(() => resetNavigation({route: 'ServiceTxn'}));
  expect(place()).toBe('ServiceTransactions');
  expect(ask).not.toHaveBeenCalled();
});

test('without the address of the payment page the seller can try again, or leave', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'GALVORA', body: []});
  await openRoute('MpPayment', {screen: 'MpPaymentWeb', params: {clientRefId: 'a&b'}});
  fireEvent.press(await screen.findByText('Retry'));
  await pageShown();
});

test.each([
  ['https://pay.orvanta.test/index.html', true],
  ['http://pay.orvanta.test/index.html', false],
  ['javascript:alert(1)', false],
])('a payment at %s opens: %s', (value, opens) => {
  expect(!!getPaymentAddress([{key: 'payment_link', value}], 'R1')).toBe(opens);
});
