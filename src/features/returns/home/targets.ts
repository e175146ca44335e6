import {registerPage} from '@/runtime/analytics';

export const targets = {
  ReturnsHomeSearch: 'ReturnsHomeSearch',
  Notifications: 'Notifications',
  ReturnDetails: 'ReturnDetails',
};

export const tracker = registerPage('Returns', 'ReturnsHome');
