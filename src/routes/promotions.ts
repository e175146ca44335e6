import {type Area} from './area';

export type PromotionsScreens = {
  PromotionsHome: object | undefined;
  PromotionDetail: object | undefined;
};

/** Offers that the seller can join. */
export const promotions: Area<PromotionsScreens> = {
  path: 'promotions',
  screens: {
    PromotionsHome: {title: 'Promotions', path: ''},
    PromotionDetail: {title: 'Promotion', path: 'detail'},
  },
};
