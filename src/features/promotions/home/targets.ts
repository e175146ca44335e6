import {registerPage} from '@/runtime/analytics';

export const targets = {PROMOTION_DETAIL: 'PromotionDetail'};

export const tracker = registerPage('Promotions', 'PromotionsHome');
