import {type Area} from './area';

export type GrowthScreens = {
  Zentiq: object | undefined;
  SellerInsights: object | undefined;
};

/** What to do next to sell more. */
export const growth: Area<GrowthScreens> = {
  path: 'growth',
  screens: {
    Zentiq: {title: 'Zentiq', path: 'zentiq'},
    SellerInsights: {
      title: 'Brivo Insights',
      path: 'seller-insights',
      load: async () => (await import('@/features/dashboardPages')).dashboardScreens.BrivoInsights,
    },
  },
};
