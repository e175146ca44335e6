import {registerPage} from '@/runtime/analytics';

export const targets = {PREFERENCE_UPDATE: 'PREFERENCE_UPDATE'};

export const tracker = registerPage('Notifications', 'Settings');
