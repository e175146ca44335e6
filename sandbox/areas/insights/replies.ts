import {type SellerCall} from '../../area';
import {stockOf} from '../../shop/listings';
import {pictureAddress} from '../../shop/pictures';
import {type Insight, strategies} from './records';

const rupees = (amount: number) => Math.round(amount * 100) / 100;

/** What a sale brings in on average: more where the parcel stays near. */
function averageSettlement(price: number) {
  const shares = {local: 40, zonal: 35, national: 25};
  const fees = {local: 0.2, zonal: 0.23, national: 0.27};
  const zones = (Object.keys(shares) as (keyof typeof shares)[]).map(zone => ({
    zone,
    settlement_value: rupees(price * (1 - fees[zone])),
    split_percentage: shares[zone],
  }));
  const total = zones.reduce(
    (sum, {settlement_value, split_percentage}) =>
      sum + (settlement_value * split_percentage) / 100,
    0,
  );
  return {
    settlement_value: rupees(total),
    selling_price: price,
    hierarchy_message: 'Based on the orders for this product in the last 30 days',
    zone_level_splits: [
      {
        fulfilment_type: 'NON_OFS',
        fulfilment_message: 'Seller Fulfilled',
        order_share: 100,
        ...Object.fromEntries(zones.map(({zone, ...split}) => [zone, split])),
      },
    ],
  };
}

const monthlySales = ({listing}: Insight) => (listing.price * 7) % 40;

/** What a lack of stock costs in a week. */
export const lossOf = (insight: Insight) =>
  Math.round((monthlySales(insight) + 3) * insight.listing.price * 0.2);

export function replyOf(insight: Insight, call: SellerCall) {
  const {id, superType, listing, value} = insight;
  const {product, price, mrp, skuId} = listing;
  const stock = stockOf(listing);
  const sales = monthlySales(insight);
  return {
    id,
    entity_id: listing.id,
    insight_super_type: superType,
    insight_sub_type: superType,
    insight_super_type_label: strategies[superType],
    product_attributes: {
      entityViews: [
        {
          view: {
            product_id: product.osn,
            clean_title: product.title,
            image_url: [{dimension: '800x800', url: pictureAddress(product, call.origin)}],
          },
        },
      ],
    },
    enriched_attributes: {
      brand: product.brand,
      category: product.vertical,
      vertical: product.vertical,
      listing_id: listing.id,
      product_id: product.osn,
      sku_id: skuId,
      title: product.title,
      orvanta_selling_price: price,
      mrp,
      stock,
      recommended_stock: insight.kind === 'stock' ? value : null,
      units_sale_of_product: sales,
      doh: 12,
    },
    insight_attributes: {
      sku_id: skuId,
      orvanta_selling_price: price,
      stock,
      recommended_osp: insight.kind === 'price' ? value : null,
      value_tags: insight.valueTags,
      clicks: 30 + sales,
      ppv: 900 + sales * 11,
      impressions: 4000 + sales * 60,
      listing_drr: 2,
      units_7_days: Math.round(sales / 4),
      potential_loss: lossOf(insight),
    },
    impact_attributes: {incremental_wrr: 4.2 + (sales % 9), potentialImpact: 1200 + sales * 30},
    misc_attributes: {surelane: listing.tier === 'surelane', seller_tier: 'gold'},
    average_settlement_calc_attributes: () => averageSettlement(value),
  };
}
