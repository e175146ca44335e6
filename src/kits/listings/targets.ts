import {registerPage} from '@/runtime/analytics';

/** The page of every list of the seller's own listings. */
export const page = 'L1';

export const ListingsListTracker = registerPage('Listings', page);

export const targets = {
  LIST_CARD: 'List_Card',
  SEARCH: 'Search',
  THREE_DOT_MENU: 'Three_Dot_Menu',
  FILTERS: {
    OPEN: 'Open_Filter',
    CLOSE: 'Close_Filter',
    CHOOSE: 'Choose_Filter',
    APPLY: 'Apply_Filter',
    RESET: 'Reset_Filter',
    QUICK: 'Quick_Filter',
  },
  STOCK_RECOMMENDATION: {
    SEEN: 'Stock_Recommendation_MyListing_All_SEEN',
    LOADED: 'Stock_Recommendation_MyListing_Loaded',
  },
} as const;
