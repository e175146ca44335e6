import {type Area} from '../../area';
import {type Shop} from '../../market';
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
  enableGrowthSalesMap: true,
  galvoraWebview2023: true,
};

/** A seller's flags as replies list them. */
export const flagsOf = ({seller}: Shop) =>
  Object.entries({...flags, ...seller.flags}).map(([feature_name, status]) => ({
    feature_name,
    status,
  }));

export const seller: Area = {
  sellerRoutes: {
    'GET /user/profile': ({shop}) => shop.seller.profile,

    'GET /user/configuration/features_config'({shop, query}) {
      const names = query.features.split(',');
      return {
        feature_configurations: flagsOf(shop).filter(({feature_name}) =>
          names.includes(feature_name),
        ),
      };
    },

    'POST /user/logout': endSession,
  },
};
