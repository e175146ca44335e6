import {registerPage} from '@/runtime/analytics';

export const targets = {
  NOTIFICATIONS: 'home:notifications:click',
  PICKUP_OTC: 'home:pickupOTC:click',
};

export const cardNavigationTracker = registerPage('App', 'CARD_NAVIGATION', {}, ['MIXPANEL']);
