import {registerPage} from '@/runtime/analytics';

export const targets = {
  CLEAR: 'Search_Clear',
  SUBMIT: 'Search_Submit',
  OSN_LIST_ITEM: 'OSN_List_Item',
};

export const tracker = registerPage('Listings', 'OSN_Search');
