import {registerPage} from '@/runtime/analytics';

export const targets = {OPT_OUT: 'onOptOut', TERMS: 'terms'};

export const tracker = registerPage('Promotions', 'PromotionDetail');
