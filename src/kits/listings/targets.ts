import {registerPage} from '@/runtime/analytics';

/** The page of every list of the seller's own listings. */
export const page = 'L1';

export const ListingsListTracker = registerPage('Listings', page);

export const targets = {
  LIST_CARD: 'List_Card',
  SEARCH: 'Search',
  TAB: 'Tab',
  VOICE_SEARCH: {START: 'Voice_Search', SUBMIT: 'Submit_Voice_Search'},
  THREE_DOT_MENU: 'Three_Dot_Menu',
  BULK_EDIT: 'Three_Dot_Menu_Bulk_Action',
  FILTERS: {
    OPEN: 'Open_Filter',
    CLOSE: 'Close_Filter',
    CHOOSE: 'Choose_Filter',
    APPLY: 'Apply_Filter',
    RESET: 'Reset_Filter',
    QUICK: 'Quick_Filter',
  },
  BULK_ACTION: {
    ON: 'Bulk_Action_On',
    OFF: 'Bulk_Action_Off',
    TOGGLE_SELECTION: 'Bulk_Action_Toggle_Selecion',
  },
  PRICE_RECOMMENDATION: {APPLY: 'Price_Recommendation_MyListing_All_Apply'},
  STOCK_RECOMMENDATION: {
    SEEN: 'Stock_Recommendation_MyListing_All_SEEN',
    LOADED: 'Stock_Recommendation_MyListing_Loaded',
    APPLY: 'Stock_Recommendation_MyListing_All_Apply',
    APPLIED: 'Stock_Recommendation_MyListing_All_Apply_Successful',
    FAILED: 'Stock_Recommendation_MyListing_All_Apply_Failed',
  },
} as const;

export const searchTargets = {
  clear: 'Clear_Search',
  submit: 'Submit_Text_Search',
  chooseEarlier: 'Submit_Suggestion',
  removeEarlier: 'Discard_Suggestion',
  clearHistory: 'Clear_All_Suggestions',
};
