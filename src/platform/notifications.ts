import {AppState} from 'react-native';
import * as Notifications from 'expo-notifications';
import * as TaskManager from 'expo-task-manager';

/** What the sender put into a notification, untouched. */
export type NotificationPayload = Record<string, unknown>;
type Listener = (payload: NotificationPayload) => void;

const BACKGROUND_TASK = 'notification-received';

function payloadOf({request}: Notifications.Notification): NotificationPayload {
  const {trigger, content} = request;
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  // One that Android itself has drawn comes without its message.
  return push?.remoteMessage?.data ?? push?.payload ?? content.data ?? {};
}

/** Tells the device's push token whenever the phone reports one. */
export function onDeviceToken(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener(({data: token}) => listener(token));
  return () => subscription.remove();
}

/** Asks the phone to report its push token. Rejects when it has none to give. */
export async function registerForNotifications(): Promise<void> {
  // Android asks for the seller's permission only once there is something to permit.
  await Notifications.setNotificationChannelAsync('default', {
    name: 'Notifications',
    importance: Notifications.AndroidImportance.HIGH,
  });
  await Notifications.requestPermissionsAsync();
  await Notifications.getDevicePushTokenAsync();
}

/**
 * Tells of every notification that comes while the app isn't in front. To be called while the code loads:
 * the phone may start the app for this alone, without its screens.
 */
export function onNotificationInBackground(listener: Listener): void {
  TaskManager.defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({data}) => {
    if (!('actionIdentifier' in data) && AppState.currentState !== 'active') listener(data.data);
  });
}

/** Shows every notification with sound and without a badge, and tells of those that come in front. */
export function onNotificationReceived(listener: Listener): () => void {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => {}); // the foreground still works
  const subscription = Notifications.addNotificationReceivedListener(notification =>
    listener(payloadOf(notification)),
  );
  return () => subscription.remove();
}

let lastTapped: string | undefined;

/** Nothing for a tap that was told before: Android repeats it whenever it draws the app anew. */
function payloadOfTap({notification}: Notifications.NotificationResponse) {
  const {identifier} = notification.request;
  if (identifier && identifier === lastTapped) return undefined;
  lastTapped = identifier;
  return payloadOf(notification);
}

/** What the tapped notification that launched the app carries. */
export function launchNotification(): NotificationPayload | undefined {
  const tap = Notifications.getLastNotificationResponse();
  // Else it would come back when the app starts into an update.
  Notifications.clearLastNotificationResponse();
  return tap ? payloadOfTap(tap) : undefined;
}

/** Tells of every notification that the seller taps. */
export function onNotificationOpened(listener: Listener): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(tap => {
    const payload = payloadOfTap(tap);
    if (payload) listener(payload);
  });
  return () => subscription.remove();
}
