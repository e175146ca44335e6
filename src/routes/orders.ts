import {type Area} from './area';

/** Links fill these in, too: any may be missing, and some name an `orderId` instead. */
export type OrdersScreens = {
  OrdersHome: {tab?: string; sort_by?: string} | undefined;
  OrderTrack: {trackingID?: string} | undefined;
  OrderSearch: {search_term?: string} | undefined;
  TrackingIDScanner: {onScanResult?: (text: string) => void} | undefined;
  OrderDetails: {shipmentID?: string; status?: string; orderId?: string} | undefined;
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
      load: async () => (await import('@/features/orders/home/OrdersHomeScreen')).OrdersHomeScreen,
    },
    OrderTrack: {
      title: 'Tracking',
      path: 'track',
      load: async () =>
        (await import('@/features/orders/tracking/OrderTrackScreen')).OrderTrackScreen,
    },
    OrderSearch: {
      title: 'Search Orders',
      path: 'search',
      load: async () =>
        (await import('@/features/orders/search/OrderSearchScreen')).OrderSearchScreen,
    },
    TrackingIDScanner: {
      title: 'Scan TrackingID',
      load: async () =>
        (await import('@/features/orders/search/TrackingIDScannerScreen')).TrackingIDScannerScreen,
    },
    OrderDetails: {
      title: 'Order',
      path: 'detail',
      load: async () =>
        (await import('@/features/orders/details/OrderDetailsScreen')).OrderDetailsScreen,
    },
    InvoiceDetails: {
      title: 'Create Label',
      path: 'invoice',
      load: async () =>
        (await import('@/features/orders/invoiceDetails/InvoiceDetailsScreen'))
          .InvoiceDetailsScreen,
    },
  },
};
