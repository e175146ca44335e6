/*
 * Describes the return screens: what each accepts, and the title, path and lazily imported module
 * behind it. The home takes nothing and the others may be opened with undefined, so the search has
 * to work without a status and the details without an item.
 */
import {type ReturnItem} from '@/kits/returns';
import {type Area} from './area';

/** Links open all but the scanner, and bring none of these. */
export type ReturnsScreens = {
  ReturnsHome: undefined;
  ReturnsHomeSearch: {returnStatus?: 'IN_PROGRESS' | 'COMPLETED'} | undefined;
  ReturnDetails: {data?: ReturnItem} | undefined;
  /**
   * The orders area uses the same route name and parameter type with another module behind them; a
   * change here does not reach that one.
   */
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
      load: () => import('@/features/returns/home/ReturnsHomeScreen'),
    },
    ReturnsHomeSearch: {
      title: 'Search Returns',
      path: 'search',
      load: () => import('@/features/returns/search/ReturnsHomeSearchScreen'),
    },
    ReturnDetails: {
      title: 'Return',
      path: 'detail',
      load: () => import('@/features/returns/details/ReturnDetailsScreen'),
    },
    TrackingIDScanner: {
      title: 'Scan TrackingID',
      load: () => import('@/features/returns/search/TrackingIDScannerScreen'),
    },
  },
};
