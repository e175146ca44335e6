import {registerPage} from '@/runtime/analytics';

export const SEARCH_AGAIN = 'Search_Again';

export const searchTargets = {
  clear: 'Search_Clear',
  submit: 'Search_Submit',
  submitVerb: 'plain',
  chooseEarlier: 'History_Item',
  removeEarlier: 'History_Clear',
  clearHistory: 'History_Clear_All',
} as const;

export const tracker = registerPage('Listings', 'Brand_Approval_Search');
