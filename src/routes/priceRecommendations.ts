import {type Area} from './area';

export type PriceRecommendationsScreens = {
  RecoList: object | undefined;
  RecoSearch: object | undefined;
  RecoDetails: object | undefined;
};

/** Prices that sell better. */
export const priceRecommendations: Area<PriceRecommendationsScreens> = {
  path: 'price-reco',
  screens: {
    RecoList: {title: 'Price Recommendations', path: ''},
    RecoSearch: {title: 'Search Recommendations'},
    RecoDetails: {title: 'Price Recommendation'},
  },
};
