import {type ReactNode} from 'react';

/** What the navigator gives to a root route's screen. */
export interface RouteProps {
  route: {params?: object};
}

export type RootScreen = (props: RouteProps) => ReactNode;

/** Paths of a route's own screens, each below the route's path. */
export interface NestedLinks {
  path: string;
  /** What lies beneath a screen that a link opened. */
  initialRouteName: string;
  screens: Readonly<Record<string, string>>;
}

export interface RootRouteRow {
  name: string;
  /** What the seller reads where the route has no bar of its own. */
  title: string;
  /** The link path that opens it; missing: no link does, and a browser's reload leads home. */
  link?: string | NestedLinks;
  /** Names of the `useAppNavigator` actions that open it. */
  goTo?: readonly string[];
  /** Parameters of a `goTo...` action that is called without any. */
  firstScreen?: {screen: string};
  /** A `goTo...` action opens it on top even where it is open further down. */
  opensAnew?: true;
  /** Who has the route; everybody when not given. */
  when?: 'loggedOut' | 'smartOrders' | 'mandatoryUpdate' | 'development';
  /** In drawer mode: is the screen kept when the seller leaves it? Without it the route is missing. */
  drawer?: 'kept' | 'fresh';
  /** Sellers who deliver in the neighbourhood have only these in drawer mode. */
  hyperlocal?: true;
  /** The feature's screen, loaded when it is first opened. Missing: the feature is still to come. */
  load?: () => Promise<RootScreen>;
}

/**
 * Every root route of the app. Both navigators, the `goTo...` actions and the links are read from
 * this table, and it alone names the features.
 */
export const rootRoutes = [
  {
    name: 'AppUpdate',
    title: 'Update',
    when: 'mandatoryUpdate',
    drawer: 'kept',
    load: async () => (await import('@/features/appUpdate')).AppUpdateHome,
  },
  {
    name: 'Login',
    title: 'Login',
    link: {
      path: 'login',
      initialRouteName: 'LoginHome',
      screens: {LoginHome: '', ResetPassword: 'resetPassword', SignUp: 'signup'},
    },
    goTo: ['goToLogin'],
    when: 'loggedOut',
    drawer: 'kept',
    load: async () => (await import('@/features/login')).Login,
  },
  {
    name: 'Homepage',
    title: 'Homepage',
    link: 'homepage',
    goTo: ['goToDashboard'],
    drawer: 'kept',
    load: async () => (await import('@/features/home')).HomepageScreen,
  },
  {
    name: 'Orders',
    title: 'Orders',
    link: {
      path: 'orders',
      initialRouteName: 'OrdersHome',
      screens: {
        OrdersHome: '',
        OrderDetails: 'detail',
        OrderSearch: 'search',
        InvoiceDetails: 'invoice',
        OrderTrack: 'track',
      },
    },
    goTo: ['goToOrders'],
    drawer: 'kept',
    hyperlocal: true,
    load: async () => (await import('@/features/orders')).OrdersScreen,
  },
  {
    name: 'Listings',
    title: 'Listings',
    link: {
      path: 'listings',
      initialRouteName: 'ListingsSummary',
      screens: {
        ListingsSummary: '',
        ListingsList: 'listingsList',
        ListingDetails: 'detail',
        OSNDetails: 'osnDetail',
        CategorySearch: 'categorySearch',
        BrandApprovalCheck: 'brandApprovalCheck',
        BrandApprovalForm: 'brandApprovalForm',
        SuperCategory: 'superCategory',
        Draft: 'draft',
        CustomerFeedbackInsights: 'customerFeedbackInsights',
      },
    },
    goTo: ['goToListings'],
    drawer: 'kept',
  },
  {
    name: 'Payments',
    title: 'Payments',
    link: {
      path: 'payments',
      initialRouteName: 'PaymentsHome',
      screens: {
        PaymentsHome: '',
        TransactionsList: 'transactions',
        TransactionDetail: 'transactions/detail',
        TransactionDetailOrder: 'transactions/detail/orderItem',
        FeeBreakup: 'transactions/detail/fee_breakup',
      },
    },
    goTo: ['goToPayments'],
    drawer: 'kept',
  },
  {
    name: 'Profile',
    title: 'Profile',
    link: 'profile',
    goTo: ['goToProfile'],
    drawer: 'fresh',
    hyperlocal: true,
    load: async () => (await import('@/features/dashboardPages')).dashboardScreens.Profile,
  },
  {
    name: 'GrowthApp',
    title: 'GrowthApp',
    link: 'growth-app',
    goTo: ['goToGrowthApp'],
    drawer: 'fresh',
    load: async () => (await import('@/features/menus')).GrowthHome,
  },
  {
    name: 'Growth',
    title: 'Growth',
    link: {
      path: 'growth',
      initialRouteName: 'Zentiq',
      screens: {Zentiq: 'zentiq', SellerInsights: 'seller-insights'},
    },
    goTo: ['goToGrowth'],
    drawer: 'fresh',
  },
  {
    name: 'More',
    title: 'More',
    link: 'more',
    load: async () => (await import('@/features/menus')).More,
  },
  {
    name: 'BuyerQns',
    title: 'Buyer Questions',
    link: {
      path: 'buyer-qns',
      initialRouteName: 'BuyerQnsList',
      screens: {BuyerQnsList: 'BuyerQnsList', BuyerQnsDetail: 'BuyerQnsDetail'},
    },
    goTo: ['goToBuyerQNS'],
    drawer: 'kept',
  },
  {
    name: 'BrandApproval',
    title: 'Brand Approval',
    link: {
      path: 'brand-approval',
      initialRouteName: 'BrandApprovalHome',
      screens: {BrandApprovalHome: '', BrandApprovalDetail: 'detail'},
    },
    drawer: 'kept',
  },
  {
    name: 'Returns',
    title: 'Returns',
    link: {
      path: 'returns',
      initialRouteName: 'ReturnsHome',
      screens: {ReturnsHome: '', ReturnsHomeSearch: 'search', ReturnDetails: 'detail'},
    },
    goTo: ['goToReturns'],
    drawer: 'kept',
  },
  {
    name: 'Performance',
    title: 'Performance',
    link: {
      path: 'performance',
      initialRouteName: 'PerformanceHome',
      screens: {PerformanceHome: '', MetricDetails: 'detail/:widget', Reviews: 'reviews'},
    },
    goTo: ['goToPerformance'],
    drawer: 'kept',
  },
  {
    name: 'Support',
    title: 'Support',
    link: {
      path: 'support',
      initialRouteName: 'HelpCenter',
      screens: {HelpCenter: '', SupportHome: 'SupportHome'},
    },
    goTo: ['goToSupport', 'goToHelpCenter'],
    drawer: 'kept',
  },
  {
    name: 'TVG',
    title: 'TVG',
    link: {path: 'tvg', initialRouteName: 'TVGHome', screens: {TVGHome: '*'}},
    goTo: ['goToTVG'],
    drawer: 'kept',
  },
  {name: 'PLA', title: 'PLA', link: 'pla', goTo: ['goToPLA'], opensAnew: true, drawer: 'kept'},
  {
    name: 'Promotions',
    title: 'Promotions',
    link: {
      path: 'promotions',
      initialRouteName: 'PromotionsHome',
      screens: {PromotionsHome: '', PromotionDetail: 'detail'},
    },
    goTo: ['goToPromotions'],
    drawer: 'kept',
  },
  {
    name: 'Feedback',
    title: 'Feedback',
    link: {path: 'feedback', initialRouteName: 'FeedbackHome', screens: {FeedbackHome: ''}},
    goTo: ['goToFeedback'],
    drawer: 'kept',
    load: async () => (await import('@/features/feedback')).FeedbackScreen,
  },
  {
    name: 'Rewards',
    title: 'Rewards',
    link: {
      path: 'rewards',
      initialRouteName: 'RewardsHome',
      screens: {RewardsHome: '', RewardsDetail: 'details/:rewardId'},
    },
    goTo: ['goToRewards'],
    drawer: 'kept',
  },
  {
    name: 'Galvora',
    title: 'Galvora',
    link: 'galvora',
    goTo: ['goToGalvora'],
    drawer: 'kept',
    load: async () => (await import('@/features/dashboardPages')).dashboardScreens.Galvora,
  },
  {
    name: 'SalesMap',
    title: 'Sales Map',
    goTo: ['goToFestara'],
    drawer: 'kept',
    load: async () => (await import('@/features/dashboardPages')).dashboardScreens.SalesMap,
  },
  {
    name: 'PriceRecommendations',
    title: 'Price Recommendations',
    link: {path: 'price-reco', initialRouteName: 'RecoList', screens: {RecoList: ''}},
    goTo: ['goToPriceRecommendations'],
    drawer: 'kept',
  },
  {
    name: 'Notifications',
    title: 'Notifications',
    link: {
      path: 'notifications',
      initialRouteName: 'NotificationsHome',
      screens: {NotificationsHome: '', Settings: 'settings'},
    },
    goTo: ['goToNotifications'],
    firstScreen: {screen: 'NotificationsHome'},
    drawer: 'fresh',
    load: async () => (await import('@/features/notifications')).NotificationsStack,
  },
  {
    name: 'SellerPalvaro',
    title: 'Seller Palvaro',
    link: 'ov-palvaro',
    goTo: ['goToSellerPalvaro'],
    drawer: 'fresh',
    load: async () => (await import('@/features/dashboardPages')).dashboardScreens.SellerPalvaro,
  },
  {
    name: 'GrowthPlans',
    title: 'Growth Plans',
    link: {
      path: 'growth-plans',
      initialRouteName: 'PlansPage',
      screens: {PlansPage: '', PaymentRedirectionPage: 'payment-redirection'},
    },
    goTo: ['goToGrowthPlans'],
    drawer: 'fresh',
  },
  {
    name: 'BrivoInsights',
    title: 'Brivo Insights',
    goTo: ['goToBrivoInsights'],
    drawer: 'fresh',
    load: async () => (await import('@/features/dashboardPages')).dashboardScreens.BrivoInsights,
  },
  {
    name: 'Gamification',
    title: 'Gamification',
    link: 'gamification',
    goTo: ['goToGamification'],
    drawer: 'fresh',
    load: async () => (await import('@/features/dashboardPages')).dashboardScreens.Gamification,
  },
  {
    name: 'SDWebview',
    title: 'SD Webview',
    link: 'sdwebview',
    drawer: 'fresh',
    load: async () => (await import('@/features/dashboardPages')).dashboardScreens.SDWebview,
  },
  {
    name: 'SmartOrders',
    title: 'Smart Orders',
    link: {
      path: 'smart-orders',
      initialRouteName: 'SmartOrdersHome',
      screens: {
        SmartOrdersHome: '',
        SmartAlertOrders: 'AlertOrders',
        SmartHandoverOrders: 'HandoverOrders',
        SmartOpenOrders: 'OpenOrders',
        SmartUrgentPendingOrders: 'UrgentPendingOrders',
      },
    },
    when: 'smartOrders',
    drawer: 'kept',
  },
  {name: 'MpPayment', title: 'MP Payment', drawer: 'fresh'},
  {name: 'ServiceTxn', title: 'Service Txn', goTo: ['goToServiceTransaction'], drawer: 'fresh'},
  {
    name: 'AttributeInsights',
    title: 'Attribute Insights',
    link: 'attributeInsights',
    goTo: ['goToAttributeInsights'],
    drawer: 'kept',
    load: async () =>
      (await import('@/features/dashboardPages')).dashboardScreens.AttributeInsights,
  },
  {
    name: 'CustomerFeedbackInsights',
    title: 'Customer Feedback',
    goTo: ['goToCustomerFeedbackInsights'],
    drawer: 'kept',
    load: async () =>
      (await import('@/features/dashboardPages')).dashboardScreens.CustomerFeedbackInsights,
  },
  {
    name: 'Gallery',
    title: 'Gallery',
    link: 'gallery',
    when: 'development',
    drawer: 'kept',
    // Release bundles leave the gallery's code out, but for the one that the benchmarks build.
    load:
      __DEV__ || process.env.EXPO_PUBLIC_GALLERY
        ? async () => (await import('@/ui/gallery')).Gallery
        : undefined,
  },
  {
    name: 'Debug',
    title: 'Debug',
    link: 'debug',
    goTo: ['goToDebug'],
    when: 'development',
    drawer: 'kept',
    load: async () => (await import('@/features/debugTools')).DebugHome,
  },
] as const satisfies readonly RootRouteRow[];

export type RootRoute = (typeof rootRoutes)[number]['name'];

/** The action names of every row that has some. */
export type GoToAction = Extract<
  (typeof rootRoutes)[number],
  {goTo: readonly string[]}
>['goTo'][number];
