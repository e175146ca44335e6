/*
 * Ties the order screens to their titles, link paths and lazily imported modules, with a parameter
 * type under the same key for each. Every parameter object may be absent as a whole and every
 * field in it is optional, so a screen has to cope with opening on nothing.
 */
import {type Area} from './area';

/** Links fill these in, too: any may be missing, and some name an `orderId` instead. */
export type OrdersScreens = {
  OrdersHome: {tab?: string; sort_by?: string} | undefined;
  OrderTrack: {trackingID?: string} | undefined;
  OrderSearch: {search_term?: string} | undefined;
  /**
   * A function cannot be written into a link, and this screen has no `path`: the caller in the app
   * passes in what receives the scanned text.
   */
  TrackingIDScanner: {onScanResult?: (text: string) => void} | undefined;
  OrderDetails: {shipmentID?: string; status?: string; orderId?: string} | undefined;
  /**
   * `orderID` and `orderId` are two separate keys here, so code that reads one does not see the
   * other.
   */
  InvoiceDetails: {shipmentID?: string; orderID?: string; orderId?: string} | undefined;
};

/** From an order to its label, and on to the buyer. */
export const orders: Area<OrdersScreens> = {
  shows: ['orders'],
  path: 'orders',
  screens: {
    OrdersHome: {
      title: 'Orders',
      path: '',
      load: () => import('@/features/orders/home/OrdersHomeScreen'),
    },
    OrderTrack: {
      title: 'Tracking',
      path: 'track',
      load: () => import('@/features/orders/tracking/OrderTrackScreen'),
    },
    OrderSearch: {
      title: 'Search Orders',
      path: 'search',
      load: () => import('@/features/orders/search/OrderSearchScreen'),
    },
    TrackingIDScanner: {
      title: 'Scan TrackingID',
      load: () => import('@/features/orders/search/TrackingIDScannerScreen'),
    },
    OrderDetails: {
      title: 'Order',
      path: 'detail',
      load: () => import('@/features/orders/details/OrderDetailsScreen'),
    },
    InvoiceDetails: {
      title: 'Create Label',
      path: 'invoice',
      load: () => import('@/features/orders/invoiceDetails/InvoiceDetailsScreen'),
    },
  },
};
