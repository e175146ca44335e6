import {AppState} from 'react-native';
import * as Notifications from 'expo-notifications';
import * as TaskManager from 'expo-task-manager';

/** What the sender put into a notification, untouched. */
export type NotificationPayload = Record<string, unknown>;
type Listener = (payload: NotificationPayload) => void;

const BACKGROUND_TASK = 'notification-received';

function payloadOf({request}: Notifications.Notification): NotificationPayload {
  const {trigger, content} = request;
  if (trigger && 'type' in trigger && trigger.type === 'push') {
    return trigger.remoteMessage?.data ?? trigger.payload ?? {};
  }
  return content.data ?? {};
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

let onReceived: Listener | undefined;

// Runs for every push, also when the phone starts the app for it, without its screens.
TaskManager.defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({data}) => {
  // In the foreground the listener below is told.
  if (!('actionIdentifier' in data) && AppState.currentState !== 'active') onReceived?.(data.data);
});

/** Shows every notification with sound and without a badge, and tells that it came. */
export function onNotificationReceived(listener: Listener): () => void {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  onReceived = listener;
  Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => {}); // the foreground still works
  const subscription = Notifications.addNotificationReceivedListener(notification =>
    listener(payloadOf(notification)),
  );
  return () => {
    subscription.remove();
    onReceived = undefined;
  };
}

let launchedBy: string | undefined;

/** What the tapped notification that launched the app carries. */
export function launchNotification(): NotificationPayload | undefined {
  const opened = Notifications.getLastNotificationResponse()?.notification;
  launchedBy = opened?.request.identifier;
  return opened && payloadOf(opened);
}

/** Tells of every notification that the seller taps. */
export function onNotificationOpened(listener: Listener): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(({notification}) => {
    // The phone repeats the tap that launched the app to the first listener.
    if (notification.request.identifier !== launchedBy) listener(payloadOf(notification));
  });
  return () => subscription.remove();
}
