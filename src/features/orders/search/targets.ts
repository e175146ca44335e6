import {registerPage} from '@/runtime/analytics';

export const targets = {SCAN: 'SCAN'};

export const searchTargets = {
  clear: 'CLEAR_SEARCH',
  submit: 'SUBMIT_TEXT_SEARCH',
  chooseEarlier: 'SUBMIT_SUGGESTION',
  removeEarlier: 'DISCARD_SUGGESTION',
  clearHistory: 'CLEAR_ALL_SUGGESTIONS',
};

export const tracker = registerPage('Orders', 'OrderSearch');
