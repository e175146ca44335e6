import {type StockInsight} from '@/kits/recommendations';
import {type PageTracker} from '@/runtime/analytics';
import {type AdsScreens} from './ads';
import {type Area} from './area';
import {type PriceRecommendationsScreens} from './priceRecommendations';

export type GrowthScreens = {
  /** `initialTag` is a `filter_key` of `COHORTS_LIST`, `initialRecoType` an `InsightType`. */
  Zentiq: {initialTag?: string; initialRecoType?: string} | undefined;
  SellerInsights: object | undefined;
  PriceRecoDetails: PriceRecommendationsScreens['RecoDetails'];
  /** Opened by the card of a recommended stock, which sends what is chosen. */
  UpdateStock:
    | {
        data: StockInsight;
        onSubmit?: (locationId: string, stock: number) => void;
        recoListPageTracker?: PageTracker;
      }
    | undefined;
  PLAReviewSelectedListings: AdsScreens['PLAReviewSelectedListings'];
};

/** What to do next to sell more. */
export const growth: Area<GrowthScreens> = {
  shows: ['listings', 'ads', 'growthPlans'],
  path: 'growth',
  screens: {
    Zentiq: {
      title: 'Zentiq',
      path: 'zentiq',
      load: () => import('@/features/growth/hub/ZentiqScreen'),
    },
    SellerInsights: {
      title: 'Brivo Insights',
      path: 'seller-insights',
      opensAlone: true,
      load: () => import('@/features/dashboardPages/DashboardScreen'),
    },
    PriceRecoDetails: {
      title: 'Price Recommendation',
      load: () => import('@/features/priceRecommendations/details/RecoDetailsScreen'),
    },
    UpdateStock: {
      title: 'Update Stock',
      load: () => import('@/features/growth/updateStock/UpdateStockScreen'),
    },
    PLAReviewSelectedListings: {
      title: 'Review Listings',
      load: () => import('@/features/ads/listings/ReviewSelectedListingsScreen'),
    },
  },
};
