import {registerPage} from '@/runtime/analytics';

export const targets = {SAVE: 'OSN_FORM_Save', SETTLEMENT_CALC: 'Settlement_Calc'};

export const tracker = registerPage('Listings', 'Start_Selling');
