import {type AdGroup, type AdGroupListing, type Campaign, type WalletTransaction} from '@/kits/ads';
import {type Area} from './area';

/** How the seller has left the bank's page. Without a message it was by the way back. */
export type PaymentEnd = {isPaid: true} | {isPaid: false; message?: string};

/** Links open the first screen; the others are given records and callbacks by the one before. */
export type AdsScreens = {
  PLACampaignList: undefined;
  PLACampaignSearch: undefined;
  PLACampaignDetails: {
    campaignId: string;
    /** Shown until the details are there. */
    campaignDetails?: Campaign;
  };
  PLAAdGroupDetails: {
    campaignId: string;
    adGroupId: string;
    /** Told what was done to it. */
    onChange?: (action: 'PAUSE' | 'RESUME' | 'ABORT' | 'DELETE') => void;
  };
  PLAAdGroupListingDetails: {
    adGroupId: string;
    listingId: string;
    listingDetails: AdGroupListing;
    status?: string | null;
  };
  /** "ADD_MONEY": for a campaign that is short of that amount. Once it is there, the wallet closes. */
  PLAWalletDetails: {flow?: 'ADD_MONEY'; amount?: number} | undefined;
  PLATransactionDetails: {txn: WalletTransaction};
  PLACampaignSpendDetails: {txn: WalletTransaction};
  PLAWalletTopupPG: {
    redirectUrl: string;
    onEnd: (end: PaymentEnd) => void;
  };
  PLACreateCampaign:
    | {
        /** The campaign to change; missing for a new one. */
        campaignId?: string;
        /** What a new campaign starts with. */
        adGroups?: AdGroup[];
        onSuccess?: () => void;
      }
    | undefined;
  PLAEditAdGroup: {adGroup?: AdGroup};
  PLAReviewSelectedListings: {
    campaignId?: string;
    nonRemovableListingIds?: string[];
    onSubmit: (adGroups: AdGroup[]) => void;
    /** "PLA": from the wizard, past the screen where the listings were picked. */
    flow?: 'PLA' | 'ZT';
  };
  PLASelectListings: {
    campaignId?: string;
    nonRemovableListingIds?: string[];
    preSelectedListingIds?: string[];
    onSubmit: (adGroups: AdGroup[]) => void;
  };
  PLACampaignListError: undefined;
};

/** Campaigns that show the seller's products to more buyers. */
export const ads: Area<AdsScreens> = {
  shows: ['ads'],
  path: 'pla',
  screens: {
    PLACampaignList: {
      title: 'Advertising',
      path: '',
      load: () => import('@/features/ads/campaigns/CampaignListScreen'),
    },
    PLACampaignSearch: {
      title: 'Search Campaigns',
      load: () => import('@/features/ads/campaigns/CampaignSearchScreen'),
    },
    PLACampaignDetails: {
      title: 'Campaign Details',
      load: () => import('@/features/ads/details/CampaignDetailsScreen'),
    },
    PLAAdGroupDetails: {
      title: 'Ad Group Details',
      load: () => import('@/features/ads/details/AdGroupDetailsScreen'),
    },
    PLAAdGroupListingDetails: {
      title: 'Listing Details',
      load: () => import('@/features/ads/details/AdGroupListingDetailsScreen'),
    },
    PLAWalletDetails: {
      title: 'Wallet',
      load: () => import('@/features/ads/wallet/WalletDetailsScreen'),
    },
    PLATransactionDetails: {
      title: 'Transaction Details',
      load: () => import('@/features/ads/wallet/TransactionDetailsScreen'),
    },
    PLACampaignSpendDetails: {
      title: 'Campaign Spend Details',
      load: () => import('@/features/ads/wallet/CampaignSpendDetailsScreen'),
    },
    PLAWalletTopupPG: {
      title: 'Orvanta Payments',
      load: () => import('@/features/ads/wallet/WalletTopupPGScreen'),
    },
    PLACreateCampaign: {
      title: 'New Campaign',
      load: () => import('@/features/ads/wizard/CreateCampaignScreen'),
    },
    PLAEditAdGroup: {
      title: 'Ad Group Details',
      load: () => import('@/features/ads/adGroups/EditAdGroupScreen'),
    },
    PLAReviewSelectedListings: {
      title: 'Review Listings',
      load: () => import('@/features/ads/listings/ReviewSelectedListingsScreen'),
    },
    PLASelectListings: {
      title: 'Select Listings',
      load: () => import('@/features/ads/listings/SelectListingsScreen'),
    },
    PLACampaignListError: {
      title: 'Page Under Construction',
      load: () => import('@/features/ads/underConstruction/UnderConstructionScreen'),
    },
  },
};
