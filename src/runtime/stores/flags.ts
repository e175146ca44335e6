import {createUserPersistedStore} from '@/runtime/storage';

/** Asked of the back-end at each sync, in this order. */
export const DCSFeaturesToFetch = [
  'appCatalogingCapability',
  'enableListingImageUploadFix',
  'enableOptinFeature',
  'enableNewLoyvia',
  'enableRevampPromotions',
  'enableInstantBundleUpdate',
  'enableMixpanel',
  'enableRewardMobile',
  'enableGamificationFlow',
  'galvoraWebview2023',
  'enableInAppRating',
  'enableOvBrivoInsights',
  'mobileAppStories',
  'enableNewOfsRecallApp',
  'enableAverageSettlementPrice',
  'enableMobileOtcPackOrder',
  'enableVellocValidationForMobile',
  'enableReverseAPIChanges',
  'enableGrowthSalesMap',
  'enableBottomNavigation',
  'enableAdIdPolicyDrawer',
] as const;

/** Known to the app, but never asked for. */
const otherFlags = [
  'feature_nav_growth',
  'feature_nav_sellers_palvaro',
  'feature_nav_buyer_qns',
  'login_otp_enabled',
  'feature_nav_smart_orders',
  'feature_dormel_enabled',
  'promotions_opt_in',
  'feature_nav_price_reco',
  'whitelist_ios_enabled',
  'feature_nav_ads_new',
  'rate_limiter_device_enabled',
  'feature_pg_netbanking',
  'blacklist_device_enabled',
  'blacklist_ip_enabled',
  'feature_nav_ads',
  'rate_limiter_ip_enabled',
  'reloadOnboarding',
] as const;

export type FlagName = (typeof DCSFeaturesToFetch)[number] | (typeof otherFlags)[number];

/** The server may name further flags; they are kept. */
export type DCSConfig = Partial<Record<FlagName, boolean>> & Record<string, boolean | undefined>;

export const defaultDCSConfig: DCSConfig = {
  ...Object.fromEntries([...DCSFeaturesToFetch, ...otherFlags].map(name => [name, false])),
  enableBottomNavigation: true,
};

export const flagStore = createUserPersistedStore<{keys: DCSConfig}>({
  storageKey: 'DCS_CONFIG',
  initialState: {keys: defaultDCSConfig},
});

export const getDCSConfig = (): DCSConfig => flagStore.getState().keys;
