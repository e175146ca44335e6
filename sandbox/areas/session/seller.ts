import {type Area} from '../../area';
import {endSession} from '../../sessions';

/** Flags that are on for every seller, unless the seller's own say otherwise. */
const flags = {
  enableBottomNavigation: true,
  enableMixpanel: true,
  enableNewLoyvia: true,
  enableOptinFeature: true,
  enableRewardMobile: true,
  enableGamificationFlow: true,
  mobileAppStories: true,
  enableNewOfsRecallApp: true,
  enableVellocValidationForMobile: true,
  enableReverseAPIChanges: true,
  enableGrowthSalesMap: true,
  galvoraWebview2023: true,
};

export const seller: Area = {
  sellerRoutes: {
    'GET /user/profile': ({shop}) => shop.seller.profile,

    'GET /user/configuration/features_config'({shop, query}) {
      const own: Record<string, boolean> = {...flags, ...shop.seller.flags};
      const names = query.features.split(',').filter(name => name in own);
      return {
        feature_configurations: names.map(name => ({feature_name: name, status: own[name]})),
      };
    },

    'POST /user/logout': endSession,
  },
};
