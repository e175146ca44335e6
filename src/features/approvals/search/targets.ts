import {registerPage} from '@/runtime/analytics';

export const SEARCH_AGAIN = 'Search_Again';

export const searchTargets = {
  clear: 'Search_Clear',
  submit: 'Search_Submit',
  chooseEarlier: 'History_Item',
  removeEarlier: 'History_Clear',
  clearHistory: 'History_Clear_All',
};

export const tracker = registerPage('Listings', 'Brand_Approval_Search');
