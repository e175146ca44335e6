import {type GoToActions} from '@/routes';

type Redirect = (app: GoToActions) => void;

/** Every place that the server can send a seller to from a card, by the path that its records use. */
export const redirects: Readonly<Record<string, Redirect>> = {
  profile: app => app.goToProfile(),
  orders: app => app.goToOrders({screen: 'OrdersHome', params: {tab: 'pending'}}),
  returns: app => app.goToReturns({screen: 'ReturnsHome'}),
  gamification: app => app.goToGamification(),
  notification: app => app.goToNotifications(),
  growthPlans: app => app.goToGrowthPlans({screen: 'PlansPage'}),
  rewards: app => app.goToRewards({screen: 'RewardsHome'}),
  buyerQns: app => app.goToBuyerQNS({screen: 'BuyerQnsList'}),
  feedback: app => app.goToFeedback({screen: 'FeedbackHome'}),
  priceRecommendations: app =>
    app.goToPriceRecommendations({
      screen: 'RecoList',
      params: {insightTag: ''},
    }),
  attributeInsights: app => app.goToAttributeInsights(),
  attributeInsightsBestSellers: app =>
    app.goToAttributeInsights({
      source: 'listings_app',
      tab: 'best_seller_recommendation',
    }),
  attributeInsightsSoldOut: app =>
    app.goToAttributeInsights({
      source: 'listings_app',
      tab: 'out_of_stock_product_recommendation',
    }),
  support: app => app.goToHelpCenter(),
  advertising: app => app.goToPLA({screen: 'PLACampaignList'}),
  advertisingNotAvailable: app => app.goToPLA({screen: 'PLACampaignListError'}),
  qualityInsights: app => app.goToCustomerFeedbackInsights(),
  qualityInsightsSellerScore: app =>
    app.goToCustomerFeedbackInsights({
      page: 'portfolio',
      listingState: 'ACTIVE',
    }),
  qualityInsightsLoss: app =>
    app.goToCustomerFeedbackInsights({
      page: 'listing_level_insights',
      listingState: 'ACTIVE',
    }),
  brivoInsights: app => app.goToBrivoInsights(),
  brivoInsightsBusinessHealth: app => app.goToBrivoInsights(),
  tvg: app => app.goToTVG({screen: 'TVGHome'}),
  sellerPalvaro: app => app.goToSellerPalvaro(),
  promotions: app => app.goToPromotions({screen: 'PromotionsHome', params: {viewType: 'all'}}),
  payments: app => app.goToPayments({screen: 'PaymentsHome'}),
  serviceTransactions: app => app.goToServiceTransaction({screen: 'ServiceTransactions'}),
};

/** Leads nowhere for a path that this version of the app doesn't know. */
export function handleNavigationRedirect(
  path: string | null | undefined,
  actions: GoToActions,
): void {
  if (path && Object.hasOwn(redirects, path)) redirects[path](actions);
}
