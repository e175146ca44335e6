import {registerPage} from '@/runtime/analytics';

export const targets = {
  CATEGORY_LIST_ITEM: 'Category_List_Item',
  SCAN_ICON: 'ISBN_Scan_Icon',
  SCAN: 'ISBN_Scan',
  FILTER: {OPEN: 'Filter_Open', CLOSE: 'Filter_Close', APPLY: 'Filter_Apply'},
};

export const tracker = registerPage('Listings', 'Category_Search');
