import {envConfig} from '@/runtime/config';
import {getUserHeaders} from '@/runtime/stores';

export type Params = Record<string, string | undefined>;

interface Bar {
  title: string;
  /** "app": that of a whole area; "page": always there, with a way back. */
  bar: 'app' | 'page';
}

export interface DashboardPage extends Bar {
  /** Where the drawer is, if the bar differs there. */
  withDrawer?: Bar;
  /** With `subsection` it names the page to the back-end, which opens the session for it. */
  section?: string;
  subsection?: string;
  /** A fixed page, in place of the one that the back-end names. */
  address?: (params: Params) => string | undefined;
  /** Laid over the address that the back-end names. */
  routeParams?: (params: Params) => Params;
  /** Runs in the page. */
  script?: (params: Params) => string | undefined;
  /** The drawer can be swiped open only on the page that the seller came in by. */
  holdsDrawer?: true;
}

const on = (place: string) => `${envConfig.DASHBOARD_ORIGIN}/index.html#dashboard/${place}`;

/** What a route was opened with, as a query. */
function queryOf(params: Params): string {
  const pairs = Object.entries(params)
    .filter((pair): pair is [string, string] => pair[1] !== undefined)
    .map(pair => pair.map(encodeURIComponent).join('='));
  return pairs.length ? `?${pairs.join('&')}` : '';
}

const handOverSession = () =>
  `window.appSessionID = ${JSON.stringify(getUserHeaders().session_id ?? '')};
   window.isNativeApp = true;`;

const preselectVertical = ({selectedAspVertical}: Params) =>
  selectedAspVertical &&
  `var appData = JSON.parse(sessionStorage.getItem('__appData') || '{}');
   appData.ASPVertical = ${JSON.stringify(selectedAspVertical)};
   sessionStorage.setItem('__appData', JSON.stringify(appData));`;

const brivoInsights: DashboardPage = {
  title: 'Brivo Insights',
  bar: 'page',
  section: 'GROWTH',
  subsection: 'SELLER_INSIGHTS',
  script: preselectVertical,
  holdsDrawer: true,
};

/** By the name of the route that shows it. */
export const pages: Readonly<Partial<Record<string, DashboardPage>>> = {
  CustomerFeedbackInsights: {
    title: 'Quality Insights',
    bar: 'page',
    address: ({page = 'portfolio', listingState = 'ACTIVE'}) =>
      on('listings-management/customerFeedbackInsightsDashboard') + queryOf({page, listingState}),
    script: handOverSession,
  },
  Profile: {
    title: 'My Profile',
    bar: 'page',
    withDrawer: {title: 'Profile', bar: 'app'},
    section: 'PROFILE',
    script: handOverSession,
  },
  Galvora: {
    title: 'Galvora',
    bar: 'app',
    section: 'PROFILE',
    address: () => on('road-to-galvora?utm_source=webview'),
  },
  SalesMap: {title: 'Vistarra', bar: 'app', address: () => on('growth/sales-heat-map')},
  SellerPalvaro: {
    title: 'Partner Services',
    bar: 'page',
    section: 'SELLER_PALVARO',
    address: () => on('partner-services/home'),
    holdsDrawer: true,
  },
  BrivoInsights: brivoInsights,
  SellerInsights: brivoInsights,
  AttributeInsights: {
    title: 'Selection Insights',
    bar: 'page',
    section: 'ZESTORA',
    routeParams: ({source = 'nav_app', tab = 'msku_recommendation'}) => ({source, tab}),
  },
  PlansPage: {
    title: 'Orvanta Growth Plans',
    bar: 'app',
    section: 'GROWTH',
    subsection: 'GROWTH_PLAN',
    routeParams: ({touch_point = 'mobile_app', category, plan_type, clientRefId}) => ({
      touch_point,
      category: category || undefined,
      plan_type: plan_type || undefined,
      clientRefId: clientRefId || undefined,
    }),
  },
  Gamification: {
    title: 'Challenges',
    bar: 'app',
    section: 'PROFILE',
    address: params => {
      const hasTasks = params.page === 'task_list' && params.badgeId;
      return on(`challenges/${hasTasks ? 'task-list' : 'home-page'}`) + queryOf(params);
    },
  },
};

export const growthPlanPayment: DashboardPage = {
  title: 'Orvanta Growth Plans',
  bar: 'app',
  section: 'GROWTH',
  subsection: 'GROWTH_PLANS_PAYMENT_REDIRECTION',
  routeParams: ({planCategory, planId, touch_point = 'mobile_app', utm_source = 'mobile_app'}) => ({
    planCategory,
    planId,
    touch_point,
    utm_source,
  }),
};

/** Any other page: the link that opens it says which. */
export const linkedPage = ({
  section = 'PROFILE',
  subsection = 'MANAGE_PROFILE',
  url,
}: Params): DashboardPage => ({
  title: 'Seller Dashboard',
  bar: 'app',
  section,
  subsection,
  address: () => url,
});
