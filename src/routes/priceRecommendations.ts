import {
  type PriceDecision,
  type PriceRecoTrackingMeta,
  type ValueTagConfig,
} from '@/kits/recommendations';
import {type Area} from './area';

interface Tracked {
  /** Where the seller came from, for the events of the screen. */
  initTrackingMeta?: PriceRecoTrackingMeta;
}

export type PriceRecommendationsScreens = {
  RecoList:
    | (Tracked & {
        /** The tab to open: "HIGH_IMPACT", "ALL" or a product tag. */
        insightTag?: string;
        /** The pricing strategy to begin with. */
        defaultModel?: string;
        source?: string;
      })
    | undefined;
  RecoSearch: Tracked | undefined;
  /** Opened by the card of a recommended price, which sends what is decided. */
  RecoDetails: (Tracked & Partial<PriceDecision> & {valueTagConfig?: ValueTagConfig}) | undefined;
};

/** Prices that sell better. */
export const priceRecommendations: Area<PriceRecommendationsScreens> = {
  shows: ['listings'],
  path: 'price-reco',
  screens: {
    RecoList: {
      title: 'Price Recommendations',
      path: '',
      load: () => import('@/features/priceRecommendations/list/RecoListScreen'),
    },
    RecoSearch: {
      title: 'Search Recommendations',
      load: () => import('@/features/priceRecommendations/search/RecoSearchScreen'),
    },
    RecoDetails: {
      title: 'Price Recommendation',
      load: () => import('@/features/priceRecommendations/details/RecoDetailsScreen'),
    },
  },
};
