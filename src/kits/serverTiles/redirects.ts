import {type GoToAction} from '@/routes';
import {type useAppNavigator} from '@/shell/navigation';

interface Redirect {
  action: GoToAction;
  params?: object;
}

const to = (action: GoToAction, params?: object): Redirect => ({action, params});
const toScreen = (action: GoToAction, screen: string, params?: object) =>
  to(action, params ? {screen, params} : {screen});

/** Every place that the server can send a seller to from a card, by the path that its records use. */
export const redirects: Readonly<Record<string, Redirect>> = {
  profile: to('goToProfile'),
  orders: toScreen('goToOrders', 'OrdersHome', {tab: 'pending'}),
  returns: toScreen('goToReturns', 'ReturnsHome'),
  gamification: to('goToGamification'),
  notification: to('goToNotifications'),
  growthPlans: toScreen('goToGrowthPlans', 'PlansPage'),
  rewards: toScreen('goToRewards', 'RewardsHome'),
  buyerQns: toScreen('goToBuyerQNS', 'BuyerQnsList'),
  feedback: toScreen('goToFeedback', 'FeedbackHome'),
  priceRecommendations: toScreen('goToPriceRecommendations', 'RecoList', {insightTag: ''}),
  attributeInsights: to('goToAttributeInsights'),
  attributeInsightsBestSellers: to('goToAttributeInsights', {
    source: 'listings_app',
    tab: 'best_seller_recommendation',
  }),
  attributeInsightsSoldOut: to('goToAttributeInsights', {
    source: 'listings_app',
    tab: 'out_of_stock_product_recommendation',
  }),
  support: to('goToHelpCenter'),
  advertising: toScreen('goToPLA', 'PLACampaignList'),
  advertisingNotAvailable: toScreen('goToPLA', 'PLACampaignListError'),
  qualityInsights: to('goToCustomerFeedbackInsights'),
  qualityInsightsSellerScore: to('goToCustomerFeedbackInsights', {
    page: 'portfolio',
    listingState: 'ACTIVE',
  }),
  qualityInsightsLoss: to('goToCustomerFeedbackInsights', {
    page: 'listing_level_insights',
    listingState: 'ACTIVE',
  }),
  brivoInsights: to('goToBrivoInsights'),
  brivoInsightsBusinessHealth: to('goToBrivoInsights'),
  tvg: toScreen('goToTVG', 'TVGHome'),
  sellerPalvaro: to('goToSellerPalvaro'),
  promotions: toScreen('goToPromotions', 'PromotionsHome', {viewType: 'all'}),
  payments: toScreen('goToPayments', 'PaymentsHome'),
  serviceTransactions: toScreen('goToServiceTransaction', 'ServiceTransactions'),
};

type AppActions = ReturnType<typeof useAppNavigator>[1];

/** Leads nowhere for a path that this version of the app doesn't know. */
export function handleNavigationRedirect(
  path: string | null | undefined,
  actions: AppActions,
): void {
  if (!path || !Object.hasOwn(redirects, path)) return;
  const {action, params} = redirects[path];
  actions[action](params);
}
