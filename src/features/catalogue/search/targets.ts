import {registerPage} from '@/runtime/analytics';

export const targets = {
  CATEGORY_LIST_ITEM: 'Category_List_Item',
  SCAN_ICON: 'ISBN_Scan_Icon',
  SCAN: 'ISBN_Scan',
  FILTER: {OPEN: 'Filter_Open', CLOSE: 'Filter_Close', APPLY: 'Filter_Apply'},
};

export const searchTargets = {
  clear: 'Search_Clear',
  submit: 'Search_Submit',
  submitVerb: 'plain',
  chooseEarlier: 'History_Item',
  removeEarlier: 'History_Clear',
  clearHistory: 'History_Clear_All',
} as const;

export const tracker = registerPage('Listings', 'Category_Search');
