import {type GET_INSIGHTS, type InsightGroups} from '@/kits/insightSearch';
import {type ReplyOf} from '@/runtime/graphql';
import {appLink} from '@/runtime/links';

/** What the prices of each kind would do. The server may count kinds that are not for this list. */
const LABEL_FOR_MODELS = new Map([
  ['win_buy_now', 'Win Buy Now for your listings.'],
  ['best_price_similar_products', 'Get an edge over competition '],
  ['cart_and_wishlist_products', 'Convert your wish-listed/in cart product into sales'],
  ['increase_conversions', 'Increase conversion on listings'],
  ['inventory_liquidation', 'Clear your High Ageing Inventory'],
  ['zorbel_recommendation', 'Get same settlement on listings'],
  ['low_po_price_reco', 'Boost Visibility of New products'],
  ['kinnabo_budget', 'Kinnabo Budget'],
]);

const NEW_PRODUCTS_AP_MODEL_TITLE = 'Get sales on your new selection';

const bucketsOf = (page: InsightGroups | null) => page?.aggregations?.[0]?.buckets;

const rowOf = (
  title: string,
  insightTag: string,
  {key, aggregation_count}: {key: string; aggregation_count: string},
) => ({
  title,
  value: aggregation_count,
  ctaLink: appLink('price-reco', {insightTag, defaultModel: key}),
});

export type PriceRecoRow = ReturnType<typeof rowOf>;

/** A row for each kind of price recommendation that the seller has, that for new products first. */
export function priceRecoRows(answer: ReplyOf<typeof GET_INSIGHTS>): PriceRecoRow[] {
  const models = bucketsOf(answer.metrics_insightSearch);
  if (!models) return [];
  const newProducts = bucketsOf(answer.newProductsApModelCount)?.slice(0, 1) ?? [];
  return [
    ...newProducts.map(bucket => rowOf(NEW_PRODUCTS_AP_MODEL_TITLE, 'NEW_PRODUCT', bucket)),
    ...models.flatMap(bucket => {
      const title = LABEL_FOR_MODELS.get(bucket.key);
      return title ? rowOf(title, 'ALL', bucket) : [];
    }),
  ];
}
