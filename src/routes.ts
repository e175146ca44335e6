import {type ComponentType} from 'react';

type Screen = ComponentType<object>;

export interface RootRouteRow {
  name: string;
  /** What the seller reads where the route has no bar of its own. */
  title: string;
  /** Names of the `useAppNavigator` actions that open it. */
  goTo?: readonly string[];
  /** Who has the route; everybody when not given. */
  when?: 'loggedOut' | 'smartOrders' | 'mandatoryUpdate' | 'development';
  /** In drawer mode: is the screen kept when the seller leaves it? Without it the route is missing. */
  drawer?: 'kept' | 'fresh';
  /** Sellers who deliver in the neighbourhood have only these in drawer mode. */
  hyperlocal?: true;
  /** The feature's screen, loaded when it is first opened. Missing: the feature is still to come. */
  load?: () => Promise<Screen>;
}

/**
 * Every root route of the app. Both navigators, the `goTo...` actions and the links are read from
 * this table, and it alone names the features.
 */
export const rootRoutes = [
  {
    name: 'AppUpdate',
    title: 'Update',
    goTo: ['goToAppUpdate'],
    when: 'mandatoryUpdate',
    drawer: 'kept',
  },
  {name: 'Login', title: 'Login', goTo: ['goToLogin'], when: 'loggedOut', drawer: 'kept'},
  {name: 'Homepage', title: 'Homepage', goTo: ['goToDashboard'], drawer: 'kept'},
  {name: 'Orders', title: 'Orders', goTo: ['goToOrders'], drawer: 'kept', hyperlocal: true},
  {name: 'Listings', title: 'Listings', goTo: ['goToListings'], drawer: 'kept'},
  {name: 'Payments', title: 'Payments', goTo: ['goToPayments'], drawer: 'kept'},
  {name: 'Profile', title: 'Profile', goTo: ['goToProfile'], drawer: 'fresh', hyperlocal: true},
  {name: 'GrowthApp', title: 'GrowthApp', goTo: ['goToGrowthApp'], drawer: 'fresh'},
  {name: 'Growth', title: 'Growth', goTo: ['goToGrowth'], drawer: 'fresh'},
  {name: 'More', title: 'More'},
  {name: 'BuyerQns', title: 'Buyer Questions', goTo: ['goToBuyerQNS'], drawer: 'kept'},
  {name: 'BrandApproval', title: 'Brand Approval', drawer: 'kept'},
  {name: 'Returns', title: 'Returns', goTo: ['goToReturns'], drawer: 'kept'},
  {name: 'Performance', title: 'Performance', goTo: ['goToPerformance'], drawer: 'kept'},
  {name: 'Support', title: 'Support', goTo: ['goToSupport', 'goToHelpCenter'], drawer: 'kept'},
  {name: 'TVG', title: 'TVG', goTo: ['goToTVG'], drawer: 'kept'},
  {name: 'PLA', title: 'PLA', goTo: ['goToPLA'], drawer: 'kept'},
  {name: 'Promotions', title: 'Promotions', goTo: ['goToPromotions'], drawer: 'kept'},
  {name: 'Feedback', title: 'Feedback', goTo: ['goToFeedback'], drawer: 'kept'},
  {name: 'Rewards', title: 'Rewards', goTo: ['goToRewards'], drawer: 'kept'},
  {name: 'Galvora', title: 'Galvora', goTo: ['goToGalvora'], drawer: 'kept'},
  {name: 'SalesMap', title: 'Sales Map', goTo: ['goToFestara'], drawer: 'kept'},
  {
    name: 'PriceRecommendations',
    title: 'Price Recommendations',
    goTo: ['goToPriceRecommendations'],
    drawer: 'kept',
  },
  {name: 'Notifications', title: 'Notifications', goTo: ['goToNotifications'], drawer: 'fresh'},
  {name: 'SellerPalvaro', title: 'Seller Palvaro', goTo: ['goToSellerPalvaro'], drawer: 'fresh'},
  {name: 'GrowthPlans', title: 'Growth Plans', goTo: ['goToGrowthPlans'], drawer: 'fresh'},
  {name: 'BrivoInsights', title: 'Brivo Insights', goTo: ['goToBrivoInsights'], drawer: 'fresh'},
  {name: 'Gamification', title: 'Gamification', goTo: ['goToGamification'], drawer: 'fresh'},
  {name: 'SDWebview', title: 'SD Webview', drawer: 'fresh'},
  {name: 'SmartOrders', title: 'Smart Orders', when: 'smartOrders', drawer: 'kept'},
  {name: 'MpPayment', title: 'MP Payment', drawer: 'fresh'},
  {name: 'ServiceTxn', title: 'Service Txn', goTo: ['goToServiceTransaction'], drawer: 'fresh'},
  {
    name: 'AttributeInsights',
    title: 'Attribute Insights',
    goTo: ['goToAttributeInsights'],
    drawer: 'kept',
  },
  {
    name: 'CustomerFeedbackInsights',
    title: 'Customer Feedback',
    goTo: ['goToCustomerFeedbackInsights'],
    drawer: 'kept',
  },
  {name: 'Debug', title: 'Debug', goTo: ['goToDebug'], when: 'development', drawer: 'kept'},
] as const satisfies readonly RootRouteRow[];

export type RootRoute = (typeof rootRoutes)[number]['name'];

/** The action names of every row that has some. */
export type GoToAction = Extract<
  (typeof rootRoutes)[number],
  {goTo: readonly string[]}
>['goTo'][number];
