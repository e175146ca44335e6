import {type Area} from './area';

export type SmartOrdersScreens = {
  SmartOrdersHome: object | undefined;
  SmartAlertOrders: object | undefined;
  SmartHandoverOrders: object | undefined;
  SmartOpenOrders: object | undefined;
  SmartUrgentPendingOrders: object | undefined;
};

/** Orders that leave from the marketplace's warehouses. */
export const smartOrders: Area<SmartOrdersScreens> = {
  path: 'smart-orders',
  screens: {
    SmartOrdersHome: {title: 'Smart Orders', path: ''},
    SmartAlertOrders: {title: 'Alerts', path: 'AlertOrders'},
    SmartHandoverOrders: {title: 'Ready For Handover', path: 'HandoverOrders'},
    SmartOpenOrders: {title: 'Open Orders', path: 'OpenOrders'},
    SmartUrgentPendingOrders: {title: 'Urgent Orders', path: 'UrgentPendingOrders'},
  },
};
