import {registerPage} from '@/runtime/analytics';

/** The page of every list of the seller's own listings. */
export const page = 'L1';

export const ListingsListTracker = registerPage('Listings', page);

export const searchTargets = {
  clear: 'Clear_Search',
  submit: 'Submit_Text_Search',
  chooseEarlier: 'Submit_Suggestion',
  removeEarlier: 'Discard_Suggestion',
  clearHistory: 'Clear_All_Suggestions',
};
