import {type NavigatorScreenParams} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {type AnyArea, type Area, type ScreenProps} from './area';
import {ads} from './ads';
import {brandApproval} from './brandApproval';
import {buyerQuestions} from './buyerQuestions';
import {claims} from './claims';
import {feedback} from './feedback';
import {growth} from './growth';
import {growthPlans} from './growthPlans';
import {listings} from './listings';
import {login} from './login';
import {mpPayment} from './mpPayment';
import {notifications} from './notifications';
import {orders} from './orders';
import {payments} from './payments';
import {performance} from './performance';
import {priceRecommendations} from './priceRecommendations';
import {promotions} from './promotions';
import {returns} from './returns';
import {rewards} from './rewards';
import {serviceTransactions} from './serviceTransactions';
import {smartOrders} from './smartOrders';
import {support} from './support';

export {type AnyArea, firstScreenOf, type FromLink, type ScreenProps, type ScreenRow} from './area';

export {type AdsScreens, type PaymentEnd} from './ads';
export {type BrandApprovalScreens} from './brandApproval';
export {type BuyerQuestionsScreens} from './buyerQuestions';
export {type ClaimsScreens} from './claims';
export {type GrowthScreens} from './growth';
export {type GrowthPlansScreens} from './growthPlans';
export {type ListingsScreens, type PictureReply} from './listings';
export {type LoginScreens} from './login';
export {type MpPaymentScreens} from './mpPayment';
export {type OrdersScreens} from './orders';
export {type PaymentsScreens} from './payments';
export {type PerformanceScreens} from './performance';
export {type PromotionsScreens} from './promotions';
export {type PriceRecommendationsScreens} from './priceRecommendations';
export {returns, type ReturnsScreens} from './returns';
export {type RewardsScreens} from './rewards';
export {type SmartOrdersScreens} from './smartOrders';
export {type SupportScreens} from './support';

type Load = () => Promise<{default: (props: ScreenProps) => ReactNode}>;

export interface RootRouteRow {
  name: string;
  /** What the seller reads where the route has no bar of its own. */
  title: string;
  /** Its screens, where it has several: they stand in a file of their own beside this one. */
  area?: AnyArea;
  /** With bottom tabs this one screen stands in the place of the area's. */
  loadWithTabs?: Load;
  /** The file of the screen of a route that has just one. It is fetched when it is first opened. */
  load?: Load;
  /** The link path of such a route; missing: no link opens it, and a browser's reload leads home. */
  link?: string;
  /** Names of the `useAppNavigator` actions that open it. */
  goTo?: readonly string[];
  /** A `goTo...` action opens it on top even where it is open further down. */
  opensAnew?: true;
  /** Without parameters such an action leads to the area's first screen, not back to the last one. */
  opensFirst?: true;
  /** Who has the route; everybody when not given. */
  when?: 'loggedOut' | 'smartOrders' | 'mandatoryUpdate' | 'development';
  /** A main area: its first screen has the tab bar, and unless the server says otherwise a tab in it. */
  tab?: {label: string; icon: string};
  /** In drawer mode: what becomes of the screen when the seller leaves it, and how the drawer offers it. Without it the route is missing there. */
  drawer?: {leaving: 'kept' | 'fresh'; label?: string; isNew?: true};
  /** Sellers who deliver in the neighbourhood have only these in drawer mode. */
  hyperlocal?: true;
}

/**
 * Every root route of the app. Both navigators, the `goTo...` actions and the links are read from
 * this table and from the areas beside it, and they alone name the features.
 */
export const rootRoutes = [
  {
    name: 'AppUpdate',
    title: 'Update',
    when: 'mandatoryUpdate',
    drawer: {leaving: 'kept'},
    load: () => import('@/features/appUpdate/AppUpdateHome'),
  },
  {
    name: 'Login',
    title: 'Login',
    area: login,
    goTo: ['goToLogin'],
    when: 'loggedOut',
    drawer: {leaving: 'kept'},
  },
  {
    name: 'Homepage',
    title: 'Homepage',
    tab: {label: 'Home', icon: 'HomeIcon'},
    link: 'homepage',
    goTo: ['goToDashboard'],
    drawer: {leaving: 'kept', label: 'Home'},
    load: () => import('@/features/home/HomepageScreen'),
  },
  {
    name: 'Orders',
    title: 'Orders',
    tab: {label: 'Orders', icon: 'OrdersIcon'},
    area: orders,
    goTo: ['goToOrders'],
    drawer: {leaving: 'kept', label: 'Orders'},
    hyperlocal: true,
  },
  {
    name: 'GrowthApp',
    title: 'GrowthApp',
    tab: {label: 'Growth', icon: 'GrowthIcon'},
    link: 'growth-app',
    goTo: ['goToGrowthApp'],
    drawer: {leaving: 'fresh', label: 'Growth'},
    load: () => import('@/features/menus/GrowthHome'),
  },
  {
    name: 'Listings',
    title: 'Listings',
    tab: {label: 'Listings', icon: 'ListingsIcon'},
    area: listings,
    goTo: ['goToListings'],
    drawer: {leaving: 'kept', label: 'Listings'},
  },
  {
    name: 'More',
    title: 'More',
    tab: {label: 'More', icon: 'MoreIcon'},
    link: 'more',
    load: () => import('@/features/menus/More'),
  },
  {
    name: 'Payments',
    title: 'Payments',
    area: payments,
    goTo: ['goToPayments'],
    drawer: {leaving: 'kept', label: 'Payments'},
  },
  {
    name: 'Profile',
    title: 'Profile',
    link: 'profile',
    goTo: ['goToProfile'],
    drawer: {leaving: 'fresh'},
    hyperlocal: true,
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'Growth',
    title: 'Growth',
    area: growth,
    goTo: ['goToGrowth'],
    drawer: {leaving: 'fresh', label: 'Zentiq'},
  },
  {
    name: 'BuyerQns',
    title: 'Buyer Questions',
    area: buyerQuestions,
    goTo: ['goToBuyerQNS'],
    drawer: {leaving: 'kept', label: 'Buyer Questions'},
  },
  {
    name: 'BrandApproval',
    title: 'Brand Approval',
    area: brandApproval,
    goTo: ['goToBrandApproval'],
    drawer: {leaving: 'kept', label: 'Brand Approval'},
  },
  {
    name: 'Returns',
    title: 'Returns',
    area: returns,
    goTo: ['goToReturns'],
    drawer: {leaving: 'kept', label: 'Returns'},
  },
  {
    name: 'Performance',
    title: 'Performance',
    area: performance,
    goTo: ['goToPerformance'],
    drawer: {leaving: 'kept'},
  },
  {
    name: 'Support',
    title: 'Support',
    area: support,
    loadWithTabs: () => import('@/features/support/helpCenter/HelpCenterScreen'),
    goTo: ['goToSupport', 'goToHelpCenter'],
    drawer: {leaving: 'kept', label: 'Help Center (and My Tickets)'},
  },
  {
    name: 'TVG',
    title: 'TVG',
    area: claims,
    goTo: ['goToTVG'],
    drawer: {leaving: 'kept', label: 'TVG Claims'},
  },
  {
    name: 'PLA',
    title: 'PLA',
    area: ads,
    goTo: ['goToPLA'],
    opensAnew: true,
    drawer: {leaving: 'kept', label: 'Advertising'},
  },
  {
    name: 'Promotions',
    title: 'Promotions',
    area: promotions,
    goTo: ['goToPromotions'],
    drawer: {leaving: 'kept', label: 'Orvanta Promotions'},
  },
  {
    name: 'Feedback',
    title: 'Feedback',
    area: feedback,
    goTo: ['goToFeedback'],
    drawer: {leaving: 'kept', label: 'Send feedback'},
  },
  {
    name: 'Rewards',
    title: 'Rewards',
    area: rewards,
    goTo: ['goToRewards'],
    drawer: {leaving: 'kept', label: 'Rewards'},
  },
  {
    name: 'Galvora',
    title: 'Galvora',
    link: 'galvora',
    goTo: ['goToGalvora'],
    drawer: {leaving: 'kept', label: 'The Galvora', isNew: true},
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'SalesMap',
    title: 'Sales Map',
    goTo: ['goToFestara'],
    drawer: {leaving: 'kept', label: 'Vistarra', isNew: true},
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'PriceRecommendations',
    title: 'Price Recommendations',
    area: priceRecommendations,
    goTo: ['goToPriceRecommendations'],
    drawer: {leaving: 'kept', label: 'Price Recommendations'},
  },
  {
    name: 'Notifications',
    title: 'Notifications',
    area: notifications,
    goTo: ['goToNotifications'],
    opensFirst: true,
    drawer: {leaving: 'fresh'},
  },
  {
    name: 'SellerPalvaro',
    title: 'Seller Palvaro',
    link: 'ov-palvaro',
    goTo: ['goToSellerPalvaro'],
    drawer: {leaving: 'fresh', label: 'Partner Services'},
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'GrowthPlans',
    title: 'Growth Plans',
    area: growthPlans,
    goTo: ['goToGrowthPlans'],
    drawer: {leaving: 'fresh', label: 'Orvanta Growth Plans'},
  },
  {
    name: 'BrivoInsights',
    title: 'Brivo Insights',
    goTo: ['goToBrivoInsights'],
    drawer: {leaving: 'fresh', label: 'Brivo Insights', isNew: true},
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'Gamification',
    title: 'Gamification',
    link: 'gamification',
    goTo: ['goToGamification'],
    drawer: {leaving: 'fresh', label: 'Challenges'},
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'SDWebview',
    title: 'SD Webview',
    link: 'sdwebview',
    drawer: {leaving: 'fresh'},
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'SmartOrders',
    title: 'Smart Orders',
    area: smartOrders,
    when: 'smartOrders',
    drawer: {leaving: 'kept', label: 'Smart Orders'},
  },
  {name: 'MpPayment', title: 'MP Payment', area: mpPayment, drawer: {leaving: 'fresh'}},
  {
    name: 'ServiceTxn',
    title: 'Service Txn',
    area: serviceTransactions,
    goTo: ['goToServiceTransaction'],
    drawer: {leaving: 'fresh', label: 'Service Transactions'},
  },
  {
    name: 'AttributeInsights',
    title: 'Attribute Insights',
    link: 'attributeInsights',
    goTo: ['goToAttributeInsights'],
    drawer: {leaving: 'kept', label: 'Zestora Selection'},
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'CustomerFeedbackInsights',
    title: 'Customer Feedback',
    goTo: ['goToCustomerFeedbackInsights'],
    drawer: {leaving: 'kept', label: 'Quality Insights'},
    load: () => import('@/features/dashboardPages/DashboardScreen'),
  },
  {
    name: 'Gallery',
    title: 'Gallery',
    link: 'gallery',
    when: 'development',
    drawer: {leaving: 'kept'},
    // Release bundles leave the gallery's code out, but for the one that the benchmarks build.
    load:
      __DEV__ || process.env.EXPO_PUBLIC_GALLERY ? () => import('@/ui/gallery/Gallery') : undefined,
  },
  {
    name: 'Debug',
    title: 'Debug',
    link: 'debug',
    goTo: ['goToDebug'],
    when: 'development',
    drawer: {leaving: 'kept'},
    load: () => import('@/features/debugTools/DebugHome'),
  },
] as const satisfies readonly RootRouteRow[];

/** The same rows, each with all that a row may say. */
export const rootRows: readonly RootRouteRow[] = rootRoutes;

type Row = (typeof rootRoutes)[number];

export type RootRoute = Row['name'];

type ParamsOf<Route> = Route extends {area: Area<infer Screens>}
  ? NavigatorScreenParams<Screens> | undefined
  : object | undefined;

/** What each root route takes: for an area, one of its screens and that screen's parameters. */
export type RootParams = {[Route in Row as Route['name']]: ParamsOf<Route>};

type OpenedByAction = Extract<Row, {goTo: readonly string[]}>;

/** The ways to the root routes, by the names that their rows give them. */
export type GoToActions = {
  [Route in OpenedByAction as Route['goTo'][number]]: (params?: RootParams[Route['name']]) => void;
};

declare global {
  // The navigation library reads the parameters of `useNavigation` from here.
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- it only gives the library's interface our members
    interface RootParamList extends RootParams {}
  }
}
