import {registerPage} from '@/runtime/analytics';

export const targets = {SCAN_ICON: 'ISBN_Scan_Icon', SCAN: 'ISBN_Scan'};

export const searchTargets = {
  clear: 'Clear_Search',
  submit: 'Submit_Text_Search',
  chooseEarlier: 'History_Item',
  removeEarlier: 'History_Clear',
  clearHistory: 'History_Clear_All',
};

export const tracker = registerPage('Returns', 'ReturnsHomeSearch');
