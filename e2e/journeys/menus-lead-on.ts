import {type Journey} from '../runJourneys';

/** The places that the server can name on a tile, and where they lie. */
const places = {
  profile: '/profile',
  orders: '/orders',
  returns: '/returns',
  gamification: '/gamification',
  notification: '/notifications',
  growthPlans: '/growth-plans',
  rewards: '/rewards',
  buyerQns: '/buyer-qns/BuyerQnsList',
  priceRecommendations: '/price-reco',
  attributeInsights: '/attributeInsights',
  attributeInsightsBestSellers: '/attributeInsights',
  attributeInsightsSoldOut: '/attributeInsights',
  support: '/support',
  advertising: '/pla',
  qualityInsights: '/CustomerFeedbackInsights',
  qualityInsightsSellerScore: '/CustomerFeedbackInsights',
  qualityInsightsLoss: '/CustomerFeedbackInsights',
  brivoInsights: '/BrivoInsights',
  brivoInsightsBusinessHealth: '/BrivoInsights',
  tvg: '/tvg/TVGHome',
  sellerPalvaro: '/ov-palvaro',
  promotions: '/promotions',
  payments: '/payments',
  serviceTransactions: '/ServiceTxn',
  // Last, since Back leads home from it.
  feedback: '/feedback',
};

/** A record as GraphQL sends it: what it has not is there all the same. */
const record = (given: object, ...missing: string[]) => ({
  ...Object.fromEntries(missing.map(name => [name, null])),
  ...given,
});

const tile = (path: string) =>
  record(
    {content: path, navigationPath: path},
    ...['rowId', 'apiId', 'leftIcon', 'rightIcon', 'renderType', 'statistic', 'topHeading'],
    ...['bottomHeading', 'dynamicProps', 'variables', 'trackingData'],
  );

const group = record(
  {subtype: 'row', scrollable: true, props: Object.keys(places).map(tile)},
  ...['heading', 'horizontalView', 'cardRedirectTo', 'parentApi', 'trackingData'],
);

const card = {
  rowId: 'all',
  id: 'all',
  label: null,
  type: 'TILE',
  properties: {features: null, listItems: [group]},
};

/** How sellers with bottom tabs and those with the drawer come to the menu. */
const ways = {demo: ['Growth'], drawer: ['Back-Icon', 'Growth']};

/** A tile opens each of them, in both navigations, and Back leads to the menu. */
export const journey: Journey = async ({seller, marketplace}) => {
  marketplace.next({path: 'getFeedbackConfig', status: 500, times: 99});
  for (const [account, buttons] of Object.entries(ways)) {
    marketplace.next({
      path: 'getNavigationGrowthFromConfig',
      body: {data: {menu: {maxVisibleItems: null, items: [card]}}},
    });
    await seller.logsIn(account);
    for (const button of buttons) await seller.presses(button);
    for (const [path, address] of Object.entries(places)) {
      await seller.isAt('/growth-app');
      await seller.presses(path);
      await seller.isAt(address);
      await seller.goesBack();
    }
    await seller.page.evaluate(() => localStorage.clear());
  }
};
