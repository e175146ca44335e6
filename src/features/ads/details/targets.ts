import {registerPage} from '@/runtime/analytics';

export const campaignTracker = registerPage('PLA', 'CampaignDetails');
export const adGroupTracker = registerPage('PLA', 'AdGroupDetails');
export const listingTracker = registerPage('PLA', 'AdGroupListingDetails');
