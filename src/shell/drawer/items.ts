import {type RootRoute} from '@/routes';
import {type DCSConfig, type FlagName} from '@/runtime/stores';

export interface DrawerMenuItem {
  /** The root route that the item opens. */
  id: RootRoute;
  label: string;
  isNew?: boolean;
  params?: object;
}

const everyone: readonly DrawerMenuItem[] = [
  {id: 'Homepage', label: 'Home'},
  {id: 'Listings', label: 'Listings'},
  {id: 'BrivoInsights', label: 'Brivo Insights', isNew: true},
  {id: 'CustomerFeedbackInsights', label: 'Quality Insights'},
  {id: 'BrandApproval', label: 'Brand Approval'},
  {id: 'Orders', label: 'Orders'},
  {id: 'Returns', label: 'Returns'},
  {id: 'Payments', label: 'Payments'},
  {id: 'Growth', label: 'Zentiq'},
  {id: 'GrowthApp', label: 'Growth'},
  {id: 'GrowthPlans', label: 'Orvanta Growth Plans'},
  {id: 'PriceRecommendations', label: 'Price Recommendations'},
  {id: 'SellerPalvaro', label: 'Partner Services'},
  {id: 'Promotions', label: 'Orvanta Promotions'},
  {id: 'AttributeInsights', label: 'Zestora Selection'},
  {id: 'PLA', label: 'Advertising'},
  {id: 'BuyerQns', label: 'Buyer Questions'},
  {id: 'Support', label: 'Help Center (and My Tickets)'},
  {id: 'TVG', label: 'TVG Claims'},
  {id: 'Feedback', label: 'Send feedback'},
  {id: 'ServiceTxn', label: 'Service Transactions'},
];

/** Each goes to its place in the list as the flags before it have left it. */
const flagged: readonly [flag: FlagName, place: number, item: DrawerMenuItem][] = [
  ['galvoraWebview2023', 1, {id: 'Galvora', label: 'The Galvora', isNew: true}],
  ['enableGrowthSalesMap', 1, {id: 'SalesMap', label: 'Vistarra', isNew: true}],
  ['enableRewardMobile', -1, {id: 'Rewards', label: 'Rewards'}],
  [
    'enableGamificationFlow',
    3,
    {
      id: 'Gamification',
      label: 'Challenges',
      params: {utm_source: 'growth_menu', utm_medium: 'organic', utm_campaign: 'gamification'},
    },
  ],
];

interface Seller {
  isHyperlocalSeller: boolean;
  isSmartOrdersSeller: boolean;
}

/** The areas that the drawer offers to a seller. */
export function drawerItems(seller: Seller, flags: DCSConfig): DrawerMenuItem[] {
  if (seller.isHyperlocalSeller) return [{id: 'Orders', label: 'Orders'}];
  const items = [...everyone];
  for (const [flag, place, item] of flagged) {
    if (flags[flag]) items.splice(place, 0, item);
  }
  if (seller.isSmartOrdersSeller) {
    const orders = items.findIndex(({id}) => id === 'Orders');
    items.splice(
      orders,
      1,
      {id: 'Orders', label: 'Seller Orders'},
      {id: 'SmartOrders', label: 'Smart Orders'},
    );
  }
  return items;
}
