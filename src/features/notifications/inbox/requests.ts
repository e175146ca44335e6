import {MakeRequest} from '@/runtime/net';

export interface InboxNotification {
  notification_id: string;
  notification_title: string;
  notification_text: string;
  image_url?: string | null;
  created_at_display: string;
  /** What a press opens. */
  action_link?: string | null;
  /** What a press shows where there is nothing to open. */
  backup_message?: string | null;
}

export interface InboxPage {
  notifications?: InboxNotification[] | null;
  /** Of the whole inbox. */
  count: number;
}

export const PAGE_SIZE = 10;

/** The notifications after the one with the id `below`, newest first. */
export const fetchNotifications = (below: string | null) =>
  MakeRequest<InboxPage>({
    path: '/notification',
    params: {notification_status: 'OPEN', batch_size: PAGE_SIZE, below},
  });

/** Marks the notification with that id and all older ones. */
export const markAllRead = (belowNotification: string) =>
  MakeRequest({
    method: 'post',
    changes: 'notifications',
    path: 'notification/update/mark_all_read',
    body: {belowNotification},
  });
