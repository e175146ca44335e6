import {type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {stockOf} from '../../shop/listings';
import {pictureAddress} from '../../shop/pictures';
import {SHOWN_FOR_A_SALE, unitsSold, VISITS_FOR_A_SALE} from '../../shop/sales';
import {type Insight, strategies} from './records';
import {averageSettlement} from './settlement';

/** What a lack of stock costs in a week. */
export const lossOf = (shop: Shop, {listing}: Insight) =>
  Math.round((unitsSold(shop, listing, 30) / 30) * 7 * listing.price);

export function replyOf(insight: Insight, call: SellerCall) {
  const {id, superType, listing, value} = insight;
  const {product, price, mrp, skuId} = listing;
  const stock = stockOf(listing);
  const sales = unitsSold(call.shop, listing, 30);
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
      service_profile: listing.fulfilment,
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
      ppv: sales * VISITS_FOR_A_SALE,
      impressions: sales * SHOWN_FOR_A_SALE,
      listing_drr: 2,
      units_7_days: unitsSold(call.shop, listing, 7),
      potential_loss: lossOf(call.shop, insight),
      reco_osp_from: Math.round(value * 0.95),
      reco_osp_to: price,
    },
    impact_attributes: {incremental_wrr: 1 + sales / 3, potentialImpact: 1200 + sales * 30},
    misc_attributes: {
      surelane: listing.tier === 'surelane',
      seller_tier: 'gold',
      hsn: product.hsn,
      packages: listing.packages.map(({weight, ...dimensions}) => ({weight, dimensions})),
    },
    average_settlement_calc_attributes: () => averageSettlement(value),
  };
}
