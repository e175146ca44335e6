import {type Shop} from '../../market';
import {highlightsOf, verticalsOf} from '../../shop/highlights';

const figure = (name: string, value: number) => ({
  key: name,
  sub_aggregation_name: name,
  aggregation_count: '1',
  value,
});

/** What the shop's new buyers of one kind of product pay. */
const priceRange = (vertical: string, index: number) => ({
  key: vertical,
  aggregation_count: '1',
  buckets: [
    figure('min_asp', 299 + 150 * index),
    figure('max_asp', 549 + 150 * index),
    figure('new_customers', 1240 - 310 * index),
    figure('new_customer_contribution', 18.4 - 2 * index),
  ],
});

/** In per cent, and more than the app shows of it. */
export const fewerClicks = 12.34;

/** Advice about the shop as a whole, by the view that asks for it. */
export const sellerViews: Record<string, (shop: Shop) => object[]> = {
  'pf.insight_aggregate_view'(shop) {
    const {sold, soldOutInCarts} = highlightsOf(shop);
    return [
      {key: 'add_to_cart_oos', aggregation_count: String(soldOutInCarts.length)},
      {
        key: 'ppv_loss',
        aggregation_count: String(sold.slice(0, 20).length),
        buckets: [figure('gmv_loss', 8400), figure('ppv_loss_percentage', fewerClicks)],
      },
    ];
  },
  'cs.insight_aggregate_view': shop => [
    {
      key: 'asp',
      aggregation_count: '3',
      buckets: verticalsOf(highlightsOf(shop).sold).slice(0, 3).map(priceRange),
    },
    {
      key: 'customer_growth',
      aggregation_count: '1',
      buckets: [figure('competitor_growth', 10), figure('seller_growth', -3.26)],
    },
  ],
};
