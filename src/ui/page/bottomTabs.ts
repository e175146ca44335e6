/** Of the row of tabs, above the phone's own inset. */
export const TAB_BAR_HEIGHT = 56;

/** Root routes that stand for a whole area: with bottom tabs they need no bar to lead out of them. */
export const mainTabScreens: readonly string[] = [
  'Homepage',
  'Orders',
  'Listings',
  'GrowthApp',
  'More',
  'PLA',
  'BuyerQns',
  'BrandApproval',
  'Returns',
  'Performance',
  'Support',
  'TVG',
  'Promotions',
  'Feedback',
  'Rewards',
  'Galvora',
  'SalesMap',
  'PriceRecommendations',
  'Notifications',
  'SellerPalvaro',
  'Growth',
  'GrowthPlans',
  'BrivoInsights',
  'Gamification',
  'SDWebview',
  'SmartOrders',
  'MpPayment',
  'ServiceTxn',
  'AttributeInsights',
  'CustomerFeedbackInsights',
];

/** Also the first screens inside an area, which are named after it. */
export const isMainTabScreen = (routeName: string) =>
  mainTabScreens.includes(routeName) ||
  /home|dashboard|orders|listings|growth|payments|more|profile/i.test(routeName);
