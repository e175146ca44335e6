import {remember, type Shop} from '../../market';
import {type Listing, listingsOf, type Recommendation, stockOf} from '../../shop/listings';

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

const cohorts = ['TOP_PERFORMING', 'SLOW_MOVING', 'NON_MOVING', 'SLOW_MOVING', 'NEW_PRODUCT'];

/** What stands on the listing's own card is the same advice under the same id. */
function advise(listing: Listing, index: number): Insight[] {
  const {product, price} = listing;
  const own = (type: Recommendation['type']) =>
    listing.recommendations.find(recommendation => recommendation.type === type);
  const insight = (kind: Kind, superType: string, value: number, key?: string): Insight => ({
    id: key ?? `${product.osn}-${kind}`,
    kind,
    listing,
    superType,
    value,
    tags: [pick(index, cohorts)],
    valueTags:
      kind === 'price' && index % 3 !== 1
        ? [pick(Math.floor(index / 2), Object.keys(valueTags))]
        : [],
    isHighImpact: index % 4 === 0,
  });
  const [ownPrice, ownStock] = [own('PRICING'), own('STOCK')];
  const strategy = pick(index, Object.keys(strategies));
  const lowerPrice = ownPrice?.value ?? Math.round(price * 0.93);
  return [
    index % 2 === 0 && insight('price', strategy, lowerPrice, ownPrice?.key),
    index % 3 === 1 &&
      insight('stock', 'inventory_demand', ownStock?.value ?? stockOf(listing) + 25, ownStock?.key),
    index % 4 === 3 && insight('ads', 'increase_pla', 0),
    insight('badge', 'surelane', 0),
  ].filter(advice => !!advice);
}

const adviceFor = remember((shop: Shop) =>
  listingsOf(shop)
    .filter(({status}) => status === 'ACTIVE')
    .flatMap(advise),
);

/** By their ids. */
const settledOf = remember((_: Shop) => new Set<string>());

/** Whether there is something left to do, whoever has changed the listing, and where. */
const isUseful = ({kind, listing, value}: Insight): boolean =>
  listing.status === 'ACTIVE' &&
  {
    price: listing.price > value,
    stock: stockOf(listing) < value,
    ads: true,
    badge: listing.tier === 'eligible',
  }[kind];

/** What is still open. */
export const insightsOf = (shop: Shop): Insight[] =>
  adviceFor(shop).filter(insight => isUseful(insight) && !settledOf(shop).has(insight.id));

/** The seller has taken the advice, or turned it down; on the listing's own card that holds for its kind. */
export function settle(shop: Shop, id: string): void {
  settledOf(shop).add(id);
  for (const listing of listingsOf(shop)) {
    const settled = listing.recommendations.find(({key}) => key === id);
    if (!settled) continue;
    listing.recommendations = listing.recommendations.filter(({type}) => type !== settled.type);
  }
}
