import {type Area} from './area';

export type AdsScreens = {
  PLACampaignList: undefined;
  PLACampaignListError: undefined;
};

/** Campaigns that show the seller's products to more buyers. */
export const ads: Area<AdsScreens> = {
  path: 'pla',
  screens: {
    PLACampaignList: {title: 'Advertising', path: ''},
    PLACampaignListError: {title: 'Advertising'},
  },
};
