import {remember, type Shop} from '../../market';
import {type Listing, listingsOf, type Recommendation, stockOf} from '../../shop/listings';
import {firstOf, ranking, soldBetween} from '../../shop/sales';

type Kind = 'price' | 'stock' | 'ads' | 'badge';

/** Something that the marketplace advises the shop to do about one listing. */
export interface Insight {
  id: string;
  kind: Kind;
  listing: Listing;
  /** The kind of advice within its kind, such as the pricing strategy. */
  superType: string;
  /** The price or the stock that is advised. */
  value: number;
  /** How the product sells: `TOP_PERFORMING` and the like. */
  tags: string[];
  /** Badges that buyers would see at the advised price. */
  valueTags: string[];
  isHighImpact: boolean;
}

export const strategies: Record<string, string> = {
  win_buy_now: 'Win Buy Now',
  best_price_similar_products: 'Best Price',
  cart_and_wishlist_products: 'In Carts',
  zorbel_recommendation: 'For Your Tier',
};

/** The badges for good prices, with what buyers read. */
export const valueTags = {
  saver_deal_event: 'Saver Deal',
  hot_deal: 'Hot Deal',
  lowest_price_year: 'Lowest Price of the Year',
};

const pick = <Choice>(index: number, choices: Choice[]): Choice => choices[index % choices.length];

/** How a product sells beside the shop's others, by the pieces of a month; the app explains the groups. */
function cohortOf(index: number, units: number, bestFirst: number[]): string {
  const unitsAt = (share: number) => bestFirst[Math.floor(bestFirst.length * share)];
  if (index % 5 === 4) return 'NEW_PRODUCT';
  if (units === 0) return 'NON_MOVING';
  if (units > 10 && units >= unitsAt(0.2)) return 'TOP_PERFORMING';
  return units > unitsAt(0.5) ? 'MOVING' : 'SLOW_MOVING';
}

/** So many months a stock should last. */
const MONTHS_IN_STOCK = 3;

function advise(listing: Listing, index: number, units: number, cohort: string): Insight[] {
  const {product, price} = listing;
  const insight = (kind: Kind, superType: string, value: number, key?: string): Insight => ({
    id: key ?? `${product.osn}-${kind}`,
    kind,
    listing,
    superType,
    value,
    tags: [cohort],
    valueTags:
      kind === 'price' && index % 3 !== 1
        ? [pick(Math.floor(index / 2), Object.keys(valueTags))]
        : [],
    isHighImpact: index % 4 === 0,
  });
  // What stands on the listing's own card is the same advice under the same id.
  const [ownPrice] = listing.recommendations;
  const strategy = pick(index, Object.keys(strategies));
  const lowerPrice = ownPrice?.value ?? Math.round(price * 0.93);
  return [
    index % 2 === 0 && insight('price', strategy, lowerPrice, ownPrice?.key),
    insight('stock', 'inventory_demand', units * MONTHS_IN_STOCK),
    index % 4 === 3 && insight('ads', 'increase_pla', 0),
    insight('badge', 'surelane', 0),
  ].filter(advice => !!advice);
}

const adviceFor = remember((shop: Shop) => {
  const active = listingsOf(shop).filter(({status}) => status === 'ACTIVE');
  const sales = new Map(ranking(soldBetween(shop, firstOf(30)), ({listing}) => listing.id));
  const units = active.map(({id}) => sales.get(id) ?? 0);
  const bestFirst = units.toSorted((one, other) => other - one);
  return active.flatMap((listing, index) =>
    advise(listing, index, units[index], cohortOf(index, units[index], bestFirst)),
  );
});

/** By their ids. */
const settledOf = remember((_: Shop) => new Set<string>());

/** Whether there is something left to do, whoever has changed the listing, and where. */
const isUseful = ({kind, listing, value}: Insight): boolean =>
  listing.status === 'ACTIVE' &&
  {
    price: listing.price > value,
    // It lasts for less than two of the months.
    stock: stockOf(listing) < (value / MONTHS_IN_STOCK) * 2,
    ads: true,
    badge: listing.tier === 'eligible',
  }[kind];

/** What is still open. */
export const insightsOf = (shop: Shop): Insight[] =>
  adviceFor(shop).filter(insight => isUseful(insight) && !settledOf(shop).has(insight.id));

/** What the listing's own card advises. */
export const recommendationsFor = (shop: Shop, listing: Listing): Recommendation[] => [
  ...listing.recommendations,
  ...insightsOf(shop)
    .filter(insight => insight.kind === 'stock' && insight.listing === listing)
    .map(({id, superType, value}) => ({
      key: id,
      type: 'STOCK' as const,
      modelType: superType,
      value,
    })),
];

/** The seller has taken the advice, or turned it down; the listing's other prices go with it. */
export function settle(shop: Shop, id: string): void {
  settledOf(shop).add(id);
  for (const listing of listingsOf(shop)) {
    if (listing.recommendations.some(({key}) => key === id)) listing.recommendations = [];
  }
}
