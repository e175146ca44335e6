import {useEffect} from 'react';
import {
  type NotificationPayload,
  onNotificationInBackground,
  onNotificationReceived,
} from '@/platform/notifications';
import {sendNotifications} from './notificationIds';
import {readNotification} from './readNotification';

function markReceived(payload: NotificationPayload): void {
  const {id} = readNotification(payload);
  if (id) sendNotifications(id, 'received');
}

onNotificationInBackground(markReceived);

/** Shows notifications that come while the app runs, and tells the back-end that they arrived. */
export function useNotificationHook(): void {
  useEffect(() => onNotificationReceived(markReceived), []);
}
