import {registerPage} from '@/runtime/analytics';

export const targets = {NOTIFICATION_CARD: 'Inbox_item'};

export const tracker = registerPage('Notifications', '');
