/*
 * Registers two screens under `notifications`, the inbox with an empty path of its own and the
 * settings below it; neither takes parameters, and each module is imported only when its `load` is
 * called.
 */
import {type Area} from './area';

export type NotificationsScreens = {
  NotificationsHome: undefined;
  Settings: undefined;
};

/** What the marketplace tells the seller, and what it may tell. */
export const notifications: Area<NotificationsScreens> = {
  shows: ['notifications'],
  path: 'notifications',
  screens: {
    NotificationsHome: {
      title: 'Notifications',
      path: '',
      load: () => import('@/features/notifications/inbox/InboxScreen'),
    },
    Settings: {
      title: 'Notification Settings',
      path: 'settings',
      load: () => import('@/features/notifications/settings/SettingsScreen'),
    },
  },
};
