import {registerPage} from '@/runtime/analytics';

export const targets = {
  /** These two follow the page's title. */
  SAVE: 'Save',
  SETTLEMENT: 'Settlement',
  /** Followed by the number of stars or what else became of the question. */
  RATING: 'Feedback_DS_Rating',
} as const;

export const tracker = registerPage('Listings', 'L3');
