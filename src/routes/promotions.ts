import {type Area} from './area';

export type PromotionsScreens = {
  /** `viewType` names a tab, `tagName` one of the themes in the first. */
  PromotionsHome: {viewType?: string; tagName?: string} | undefined;
  /** `deepLinkUrl` is where the way back leads, if not to the offers. */
  PromotionDetail: {offerId?: string; deepLinkUrl?: string} | undefined;
};

/** Discounts for buyers that the seller's listings can take part in. */
export const promotions: Area<PromotionsScreens> = {
  shows: ['offers'],
  path: 'promotions',
  screens: {
    PromotionsHome: {
      title: 'Offers',
      path: '',
      load: () => import('@/features/promotions/home/PromotionsHomeScreen'),
    },
    PromotionDetail: {
      title: 'Promotion Details',
      path: 'detail',
      opensAlone: 'deepLinkUrl',
      load: () => import('@/features/promotions/details/PromotionDetailScreen'),
    },
  },
};
