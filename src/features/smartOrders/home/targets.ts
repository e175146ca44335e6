import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('SmartOrders', 'L0');

export const tutorialSteps = {
  warehouse: {id: 'warehouse', order: 1, text: 'Select warehouse.'},
  tabs: {id: 'tabs', order: 2, text: 'Toggle between your Current and Upcoming Orders.'},
  alert: {
    id: 'alert',
    order: 3,
    text: 'Take a quick view of all your orders which have breached / are to be breached / to be reattempted.',
  },
};
