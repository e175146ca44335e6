const DASHBOARD = '/index.html#dashboard/';

/** The price recommendations' filters, as the web dashboard and as the app names them. */
const WEB_TO_MOBILE_PARAM_LIST = [
  {webParamName: 'filter', mobileParamName: 'insightTag', all: 'ALL_PRODUCTS'},
  {webParamName: 'model', mobileParamName: 'defaultModel', all: 'ALL_MARKETS'},
  {webParamName: 'source', mobileParamName: 'source'},
];

/** Values as they stand in the link, escapes included: they go into another one. */
const rawValues = (query: string): Partial<Record<string, string>> =>
  Object.fromEntries(
    query.split('&').map(piece => {
      const [key, ...value] = piece.split('=');
      return [key, value.join('=')];
    }),
  );

function promotion(query: string): string {
  const {offerId} = rawValues(query);
  return offerId ? `promotions/detail?offerId=${offerId.replaceAll('-', ':')}` : 'promotions';
}

function priceRecommendations(query: string): string {
  const values = rawValues(query);
  const filters = WEB_TO_MOBILE_PARAM_LIST.flatMap(({webParamName, mobileParamName, all}) => {
    const value = values[webParamName];
    return value ? [`${mobileParamName}=${value === all ? 'ALL' : value}`] : [];
  });
  return ['price-reco', filters.join('&')].filter(Boolean).join('?');
}

/** Pages of the web dashboard that have a screen in the app. */
const counterparts: readonly {
  page: string;
  /** Pages below this one lead to the same screen. */
  andBelow?: boolean;
  toApp: (query: string) => string;
}[] = [
  {page: 'road-to-galvora', toApp: query => `galvora?${query}`},
  {page: 'home-page', toApp: query => `homepage?${query}`},
  {page: 'challenges/home-page', toApp: query => `gamification?page=home_page&${query}`},
  {page: 'challenges/task-list', toApp: query => `gamification?page=task_list&${query}`},
  {page: 'promo/ov/listV2', andBelow: true, toApp: promotion},
  {page: 'metrics/pricing-recommendations', andBelow: true, toApp: priceRecommendations},
  {page: 'growth/seller-insights', toApp: () => 'growth/seller-insights'},
];

/** The app's path for a path of the web dashboard; nothing for a page that only the web has. */
export function updateUniversalLink(path: string): string | undefined {
  const [base, query = ''] = path.split('?');
  if (!base.startsWith(DASHBOARD)) return;
  const page = base.slice(DASHBOARD.length);
  return counterparts
    .find(row => page === row.page || (row.andBelow && page.startsWith(row.page)))
    ?.toApp(query);
}
