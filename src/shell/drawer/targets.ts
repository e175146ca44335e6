import {registerPage} from '@/runtime/analytics';

export const targets = {DrawerItem: 'DRAWER_ITEM'};

export const navigationDrawerTracker = registerPage('App', 'NAVIGATION_DRAWER', {}, [
  'QUILLO',
  'MIXPANEL',
]);
