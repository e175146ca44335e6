/*
 * Gives the smart order screens their parameters, titles, paths and lazily imported modules. Four
 * lists share one parameter type, in which the warehouse, the filter or the whole object may be
 * missing. The details screen differs from them: it has no path and is handed the order itself as
 * an object.
 */
import {type SmartOrder} from '@/features/smartOrders';
import {type Area} from './area';

/** Which orders a list shows. A link may leave out either. */
type ListParams = {warehouseId?: string; filter?: string} | undefined;

export type SmartOrdersScreens = {
  SmartOrdersHome: undefined;
  SmartAlertOrders: ListParams;
  SmartOpenOrders: ListParams;
  SmartHandoverOrders: ListParams;
  SmartUrgentPendingOrders: ListParams;
  /**
   * The whole order is passed and not an id, and it is optional, so the screen must handle opening
   * without one.
   */
  SmartOrderDetails: {order?: SmartOrder} | undefined;
};

/** Orders that the marketplace's own people pack and hand over for the seller. */
export const smartOrders: Area<SmartOrdersScreens> = {
  shows: ['orders'],
  path: 'smart-orders',
  screens: {
    SmartOrdersHome: {
      title: 'Smart Orders',
      path: '',
      load: () => import('@/features/smartOrders/home/SmartOrdersHomeScreen'),
    },
    SmartAlertOrders: {
      title: 'Alert Orders',
      path: 'AlertOrders',
      // The path is independent of the route name: a link says `AlertOrders`, the app navigates to
      // `SmartAlertOrders`. Renaming one leaves the other as it is.
      load: () => import('@/features/smartOrders/alerts/SmartAlertOrdersScreen'),
    },
    SmartOpenOrders: {
      title: 'Open',
      path: 'OpenOrders',
      load: () => import('@/features/smartOrders/open/SmartOpenOrdersScreen'),
    },
    SmartHandoverOrders: {
      title: 'Ready For Handover',
      path: 'HandoverOrders',
      load: () => import('@/features/smartOrders/handover/SmartHandoverOrdersScreen'),
    },
    SmartUrgentPendingOrders: {
      title: 'Urgent Pending',
      path: 'UrgentPendingOrders',
      load: () => import('@/features/smartOrders/urgent/SmartUrgentPendingOrdersScreen'),
    },
    SmartOrderDetails: {
      title: 'Order Details',
      load: () => import('@/features/smartOrders/details/SmartOrderDetailsScreen'),
    },
  },
};
