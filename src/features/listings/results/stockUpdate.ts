import {type InsightUpdateMutationVariables} from '@/kits/insightUpdate';
import {type ListingRecommendation, type ListingRecord} from '@/kits/listings';

const insightType = 'inventory_recommendation';

/** Puts the recommended stock into one of the seller's warehouses. */
export const getInsightStockUpdateVariables = (
  {skuId, osn}: ListingRecord,
  {key, modelType, entityId, value, listingDrr}: ListingRecommendation,
  locationId: string,
): InsightUpdateMutationVariables => ({
  viewId: 'ir.insight_update_attributes_view',
  insightType,
  documentName: insightType,
  insightMeta: {
    action: 'UPDATE',
    reason: 'Listing Stock Upfront Update in All Listings  - via Mobile App',
    insight_sub_types: [
      {
        type: modelType ?? '',
        data: [
          {
            insight_id: key,
            attributes: [
              {
                action: 'LISTING_STOCK_UPDATE',
                granular_key: 'listing_id',
                granular_value: entityId ?? '',
                actionable_key_name: 'stock',
                actionable_key_value: String(value),
                metaDataString: JSON.stringify({
                  listing_drr: listingDrr ?? '',
                  location_id: locationId,
                  sku_id: skuId,
                  product_id: osn,
                }),
              },
            ],
          },
        ],
      },
    ],
  },
});
