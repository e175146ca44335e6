/*
 * Checks what a tapped notification hands over, that a repeated tap is told once, and that a push
 * in the background reaches its listener. The tests play the phone through one shared object: they
 * set its last tap, or call the listener that the module left there. The module remembers the last
 * tapped identifier from test to test, so a tap that should be told needs another one than the tap
 * before.
 */
import type * as Expo from 'expo-notifications';
import * as Tasks from 'expo-task-manager';
import {
  launchNotification,
  onNotificationInBackground,
  onNotificationOpened,
} from './notifications';

jest.unmock('./notifications');
jest.mock('expo-task-manager', () => ({defineTask: jest.fn()}));

/** The phone: the last tap that it remembers, and whom it tells of the next. */
const phone: {last: unknown; tell?: (tap: unknown) => void} = {last: null};
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => phone.last,
  clearLastNotificationResponse: () => (phone.last = null),
  addNotificationResponseReceivedListener(listener: (tap: unknown) => void) {
    phone.tell = listener;
    return {remove() {}};
  },
}));

const data = {messageId: 'N1', message: '{}'};

type Request = Partial<Expo.NotificationRequest>;
const tapOn = (request: object) => ({notification: {request: {content: {}, ...request}}});
const push = (identifier: string, rest: object = {remoteMessage: {data}}) =>
  tapOn({identifier, trigger: {type: 'push', ...rest}} as Request);

test.each([
  ['that the app has drawn', push('1')],
  ['of an iPhone', push('2', {payload: data})],
  [
    'that Android has drawn by itself',
    tapOn({identifier: '3', trigger: {type: 'push'}, content: {data}}),
  ],
  ['of the app itself', tapOn({identifier: '4', trigger: null, content: {data}})],
])('a notification %s brings what its sender put into it', (_kind, tap) => {
  phone.last = tap;
  expect(launchNotification()).toEqual(data);
  // The first call has cleared the phone's last tap.
  expect(launchNotification()).toBeUndefined();
});

test('a tap is told once, however often the phone repeats it', () => {
  const listener = jest.fn();
  phone.last = push('5');
  launchNotification();
  onNotificationOpened(listener);
  // The launch has already recorded 5, so this repeat is dropped; 6 is new and gets through, which
  // makes the launch below a repeat.
  phone.tell?.(push('5'));
  phone.tell?.(push('6'));
  phone.last = push('6'); // the app is drawn anew
  expect(launchNotification()).toBeUndefined();
  expect(listener).toHaveBeenCalledTimes(1);
});

test('a push that comes while the app is closed is told without any screen', async () => {
  const listener = jest.fn();
  onNotificationInBackground(listener);
  const [, task] = jest.mocked(Tasks.defineTask).mock.lastCall!;
  // Data without an actionIdentifier counts as a push that came, not as a tap.
  await task({data: {notification: null, data}, error: null, executionInfo: {} as never});
  expect(listener).toHaveBeenCalledWith(data);
});
