import {registerPage} from '@/runtime/analytics';

export const targets = {ReturnsHomeSearch: 'ReturnsHomeSearch', Notifications: 'Notifications'};

export const tracker = registerPage('Returns', 'ReturnsHome');
