/*
 * Gives a browser the same functions as the phone's module, fed by window events instead of
 * pushes. Received and opened notifications go through one helper, which also returns the way to
 * stop listening; the other functions do nothing.
 */
import {type NotificationPayload} from './notifications';

type Listener = (payload: NotificationPayload) => void;

// A browser gets no push. Journeys play one: dispatchEvent(new CustomEvent('notification-opened',
// {detail: payload})).
function onPlayed(event: 'notification-received' | 'notification-opened', listener: Listener) {
  // An event without a detail still reaches the listener, with an empty payload.
  const play = ({detail}: Event & {detail?: NotificationPayload}) => listener(detail ?? {});
  window.addEventListener(event, play);
  return () => window.removeEventListener(event, play);
}

export const onNotificationInBackground = (_listener: Listener): void => {};
export const onNotificationReceived = (listener: Listener): (() => void) =>
  onPlayed('notification-received', listener);
export const onNotificationOpened = (listener: Listener): (() => void) =>
  onPlayed('notification-opened', listener);
export const launchNotification = (): NotificationPayload | undefined => undefined;
export const onDeviceToken = (_listener: (token: string) => void) => (): void => {};
export const registerForNotifications = async (): Promise<void> => {};
