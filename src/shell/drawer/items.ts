import {type RootRoute, rootRows} from '@/routes';
import {type DCSConfig, type FlagName} from '@/runtime/stores';

export interface DrawerMenuItem {
  /** The root route that the item opens. */
  id: RootRoute;
  label: string;
  isNew?: boolean;
  params?: object;
}

function itemOf(id: RootRoute): DrawerMenuItem {
  const {title, drawer} = rootRows.find(({name}) => name === id) ?? {};
  return {id, label: drawer?.label ?? title ?? id, isNew: drawer?.isNew};
}

/** In the drawer's order. */
const everyone: readonly RootRoute[] = [
  'Homepage',
  'Listings',
  'BrivoInsights',
  'CustomerFeedbackInsights',
  'BrandApproval',
  'Orders',
  'Returns',
  'Payments',
  'Growth',
  'GrowthApp',
  'GrowthPlans',
  'PriceRecommendations',
  'SellerPalvaro',
  'Promotions',
  'AttributeInsights',
  'PLA',
  'BuyerQns',
  'Support',
  'TVG',
  'Feedback',
  'ServiceTxn',
];

/** Each goes to its place in the list as the flags before it have left it. */
const flagged: readonly {flag: FlagName; place: number; id: RootRoute; params?: object}[] = [
  {flag: 'galvoraWebview2023', place: 1, id: 'Galvora'},
  {flag: 'enableGrowthSalesMap', place: 1, id: 'SalesMap'},
  {flag: 'enableRewardMobile', place: -1, id: 'Rewards'},
  {
    flag: 'enableGamificationFlow',
    place: 3,
    id: 'Gamification',
    params: {utm_source: 'growth_menu', utm_medium: 'organic', utm_campaign: 'gamification'},
  },
];

interface Seller {
  isHyperlocalSeller: boolean;
  isSmartOrdersSeller: boolean;
}

/** The areas that the drawer offers to a seller. */
export function drawerItems(seller: Seller, flags: DCSConfig): DrawerMenuItem[] {
  if (seller.isHyperlocalSeller) return [itemOf('Orders')];
  const items = everyone.map(itemOf);
  for (const {flag, place, id, params} of flagged) {
    if (flags[flag]) items.splice(place, 0, {...itemOf(id), params});
  }
  if (seller.isSmartOrdersSeller) {
    const orders = items.findIndex(({id}) => id === 'Orders');
    items.splice(orders, 1, {...itemOf('Orders'), label: 'Seller Orders'}, itemOf('SmartOrders'));
  }
  return items;
}
