import {type NotificationPayload} from '../notifications';

/** Lets a test be the phone: it reports a token, or a notification that came or was tapped. */
function announcements<Value>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    listen(listener: (value: Value) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    announce: (value: Value) => listeners.forEach(listener => listener(value)),
  };
}

const tokens = announcements<string>();
const received = announcements<NotificationPayload>();
const opened = announcements<NotificationPayload>();

export const onDeviceToken = tokens.listen;
export const reportDeviceToken = tokens.announce;
export const onNotificationInBackground = jest.fn(
  (_listener: (payload: NotificationPayload) => void) => {},
);
export const onNotificationReceived = received.listen;
export const receiveNotification = received.announce;
export const onNotificationOpened = opened.listen;
export const openNotification = opened.announce;

export const registerForNotifications = jest.fn(async () => {});
export const launchNotification = jest.fn((): NotificationPayload | undefined => undefined);
