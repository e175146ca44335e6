import {useEffect} from 'react';
import {onNotificationReceived} from '@/platform/notifications';
import {sendNotifications} from './notificationIds';
import {readNotification} from './readNotification';

/** Shows notifications that come while the app runs, and tells the back-end that they arrived. */
export function useNotificationHook(): void {
  useEffect(
    () =>
      onNotificationReceived(payload => {
        const {id} = readNotification(payload);
        if (id) sendNotifications(id, 'received');
      }),
    [],
  );
}
