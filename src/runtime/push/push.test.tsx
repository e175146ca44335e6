import {act, renderHook} from '@testing-library/react-native';
import axios, {type InternalAxiosRequestConfig} from 'axios';
import type * as FakePhone from '@/platform/__mocks__/notifications';
import {resetAllUserStores} from '@/runtime/storage';
import {collectDeviceDetails, setDeviceDetails, setSellerLoginData} from '@/runtime/stores';
import {
  onLogoutSendNotifications,
  sendNotifications,
  useNotificationHook,
  usePushNotificationTokenUpdates,
} from '.';

const phone = jest.requireMock<typeof FakePhone>('@/platform/notifications');

type Call = [path: string, body: Record<string, unknown>];
const calls: Call[] = [];
let isServerUp = true;
axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  calls.push([config.url ?? '', JSON.parse(config.data)]);
  await soon();
  if (!isServerUp) throw new Error('down');
  return {status: 200, statusText: '', headers: {}, config, data: {}};
};

const soon = () => new Promise(resolve => setTimeout(resolve, 0));
const settled = () => act(() => jest.advanceTimersByTimeAsync(20));
const ids = (count: number, from = 0) => Array.from({length: count}, (_, at) => `n${from + at}`);
const received = (id: string) => sendNotifications(id, 'received');

beforeEach(async () => {
  setDeviceDetails(await collectDeviceDetails());
  resetAllUserStores();
  calls.length = 0;
  isServerUp = true;
});

test('a device the back-end did not take is offered again, one it took is not', async () => {
  setSellerLoginData({seller_id: 'S1'});
  renderHook(usePushNotificationTokenUpdates);
  isServerUp = false;
  act(() => phone.reportDeviceToken('t1'));
  await settled();
  isServerUp = true;
  // A phone may report its token twice in a row.
  act(() => ['t1', 't1'].forEach(phone.reportDeviceToken));
  await settled();
  act(() => phone.reportDeviceToken('t1'));
  await settled();

  const body = {
    os_version: '13.0.1',
    os_version_type: '33',
    manufacturer: 'Maker',
    model: 'Model 5',
    gcm_id: 't1',
  };
  expect(calls).toEqual([
    ['/device', body],
    ['/device', body],
  ]);
});

test('each login registers the device, even with the token of the last seller', async () => {
  renderHook(usePushNotificationTokenUpdates);
  act(() => phone.reportDeviceToken('t1'));
  for (const seller_id of ['S1', 'S2']) {
    act(() => setSellerLoginData({seller_id}));
    act(() => phone.reportDeviceToken('t1'));
    await settled();
    act(resetAllUserStores);
  }
  expect(calls).toHaveLength(2);
});

test('a registration that ends after the logout is none for the next seller', async () => {
  renderHook(usePushNotificationTokenUpdates);
  act(() => setSellerLoginData({seller_id: 'S1'}));
  await act(async () => phone.reportDeviceToken('t1'));
  expect(calls).toHaveLength(1); // and not answered yet
  act(resetAllUserStores);
  act(() => setSellerLoginData({seller_id: 'S2'}));
  await settled();
  act(() => phone.reportDeviceToken('t1'));
  await settled();
  expect(calls).toHaveLength(2);
});

test('the 51st notification that arrives takes all along', async () => {
  renderHook(useNotificationHook);
  ids(50).forEach(messageId => phone.receiveNotification({messageId}));
  phone.receiveNotification({title: 'without an id'});
  await settled();
  expect(calls).toEqual([]);
  phone.receiveNotification({messageId: 'n50'});
  await settled();
  expect(calls).toEqual([['notification/update/mark_received', {notification_ids: ids(51)}]]);
});

test('marks that failed are sent again, those that came meanwhile stay for the next time', async () => {
  isServerUp = false;
  ids(51).forEach(received);
  await settled();
  isServerUp = true;
  received('n51');
  received('n52'); // while the others are under way
  await settled();
  expect(calls.map(([, {notification_ids}]) => notification_ids)).toEqual([ids(51), ids(52)]);
  calls.length = 0;
  onLogoutSendNotifications();
  await settled();
  expect(calls).toEqual([['notification/update/mark_received', {notification_ids: ['n52']}]]);
});

test('a logout marks what was tapped and what arrived, and sends nothing for nothing', async () => {
  onLogoutSendNotifications();
  await settled();
  expect(calls).toEqual([]);
  sendNotifications('n9', 'clicked');
  ids(3).forEach(received);
  onLogoutSendNotifications();
  await settled();
  expect(calls).toEqual([
    ['notification/update/mark_read', {notification_ids: ['n9']}],
    ['notification/update/mark_received', {notification_ids: ids(3)}],
  ]);
});
