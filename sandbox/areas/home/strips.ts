import {appLink, staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {kiteSaleReward} from '../rewards/rewards';

/** In the order in which the home screen shows them. */
const widgets = [
  'kpis',
  'otc_widget',
  'critical_account_actions',
  'graph',
  'critical_business_actions',
  'gamification',
  'price_recommendation',
  'selection_insights',
  'ov_brivo_insights',
  'promotions',
  'feature_launch',
  'learning_videos',
];

const banners = (shop: Shop): [picture: string, name: string, link: string][] => [
  ['kite-sale', 'Kite Festival Sale', kiteSaleReward(shop)],
  ['growth-plans', 'Growth plans', 'growth-plans'],
  ['on-time-rewards', 'Rewards for orders in time', 'rewards'],
];

/** What the home screen is put together from, and what it shows around the widgets. */
export const strips: Area = {
  rootFields: {
    homepageMetaData: () => ({widgets: widgets.map(key => ({key}))}),

    sellerState: (_: object, {shop}: SellerCall) => shop.seller.profile.state_details?.state,

    homepageBanners: (_: object, {shop, origin}: SellerCall) => ({
      banners: banners(shop).map(([picture, promotion_name, path], index) => ({
        id: String(index + 1),
        image_url: `${staticHost(origin)}/banners/${picture}.png`,
        promotion_name,
        cta: {link: appLink(path), action: 'OPEN'},
      })),
    }),

    getSystemAlerts({bucketName}: {bucketName: string}, {origin}: SellerCall) {
      if (bucketName !== 'app-system-alerts') return null;
      const icon = `${staticHost(origin)}/notices/news.svg`;
      return {
        configData: [
          {icon, type: 'WARNING', text: 'No pickups on Republic Day, 26 January.'},
          {
            icon,
            type: 'SUCCESS',
            text: 'Labels can be printed again. Thank you for your patience.',
          },
        ],
      };
    },
  },

  schema: /* GraphQL */ `
    extend type Query {
      homepageMetaData: HomepageMetaData
      sellerState: String
      homepageBanners: HomepageBanners
      getSystemAlerts(bucketName: String!): HomeAlerts
    }
    type HomepageMetaData {
      widgets: [HomepageWidgetKey!]
    }
    type HomepageWidgetKey {
      key: String!
    }
    type HomepageBanners {
      banners: [HomepageBanner!]
    }
    type HomepageBanner {
      id: ID
      image_url: String!
      promotion_name: String
      cta: HomepageCta
    }
    type HomepageCta {
      link: String
      action: String
      title: String
      description: String
    }
    type HomeAlerts {
      configData: [HomeAlert!]
    }
    type HomeAlert {
      icon: String
      text: String
      type: String
    }
  `,
};
