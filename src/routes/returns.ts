import {type ReturnItem} from '@/kits/returns';
import {type Area} from './area';

/** Links open all but the scanner, and bring none of these. */
export type ReturnsScreens = {
  ReturnsHome: undefined;
  ReturnsHomeSearch: {returnStatus?: 'IN_PROGRESS' | 'COMPLETED'} | undefined;
  ReturnDetails: {data?: ReturnItem} | undefined;
  TrackingIDScanner: {onScanResult?: (text: string) => void} | undefined;
};

/** What buyers send back. */
export const returns: Area<ReturnsScreens> = {
  shows: ['orders', 'claims'],
  path: 'returns',
  screens: {
    ReturnsHome: {
      title: 'Returns',
      path: '',
      load: async () =>
        (await import('@/features/returns/home/ReturnsHomeScreen')).ReturnsHomeScreen,
    },
    ReturnsHomeSearch: {
      title: 'Search Returns',
      path: 'search',
      load: async () =>
        (await import('@/features/returns/search/ReturnsHomeSearchScreen')).ReturnsHomeSearchScreen,
    },
    ReturnDetails: {
      title: 'Return',
      path: 'detail',
      load: async () =>
        (await import('@/features/returns/details/ReturnDetailsScreen')).ReturnDetailsScreen,
    },
    TrackingIDScanner: {
      title: 'Scan TrackingID',
      load: async () =>
        (await import('@/features/returns/search/TrackingIDScannerScreen')).TrackingIDScannerScreen,
    },
  },
};
