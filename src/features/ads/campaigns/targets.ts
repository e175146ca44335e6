import {registerPage} from '@/runtime/analytics';

export const targets = {
  StatusFilter: (label: string) => `StatusFilter_${label}`,
  DateFilter: (id: string) => `DateFilter_${id}`,
  CampaignCard: 'CampaignCard',
  Search: 'Search',
  WalletBalance: 'WalletBalance',
};

export const tracker = registerPage('PLA', 'CampaignList');

export const searchTracker = registerPage('PLA', 'CampaignSearch');
