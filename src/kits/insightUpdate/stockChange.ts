import {hasStocked} from '@/kits/listings';
import {type InsightUpdate, updateInsight} from './requests';

const insightType = 'inventory_recommendation';

interface StockChange {
  /** The recommendation's id, and the model that made it. */
  insightId?: string | null;
  superType?: string | null;
  listingId: string;
  stock: number | string;
  /** What the listing has in all warehouses. */
  stockBefore?: number | null;
  reason: string;
  listingDrr?: number | string | null;
  /** Of the warehouse; empty where the seller has none to choose from. */
  locationId: string;
  skuId?: string | null;
  productId?: string | null;
}

const variablesOf = (change: StockChange): InsightUpdate => ({
  viewId: 'ir.insight_update_attributes_view',
  insightType,
  documentName: insightType,
  insightMeta: {
    action: 'UPDATE',
    reason: change.reason,
    insight_sub_types: [
      {
        type: change.superType,
        data: [
          {
            insight_id: change.insightId,
            attributes: [
              {
                action: 'LISTING_STOCK_UPDATE',
                granular_key: 'listing_id',
                granular_value: change.listingId,
                actionable_key_name: 'stock',
                actionable_key_value: String(change.stock),
                metaDataString: JSON.stringify({
                  listing_drr: change.listingDrr ?? undefined,
                  location_id: change.locationId,
                  sku_id: change.skuId ?? undefined,
                  product_id: change.productId ?? undefined,
                }),
              },
            ],
          },
        ],
      },
    ],
  },
});

/** Puts a recommended stock, or another, into one of the seller's warehouses. */
export const putStock = (change: StockChange) =>
  updateInsight(variablesOf(change), () =>
    hasStocked(change.listingId, Number(change.stock), change.stockBefore),
  );

/** Turns a recommended stock down. */
export const stockRejection = (
  {id, insight_super_type}: {id: string; insight_super_type: string | null},
  reason: string,
): InsightUpdate => ({
  viewId: 'ir.insight_reject_view',
  insightType,
  documentName: insightType,
  insightMeta: {
    action: 'REJECT',
    reason: reason || 'Listing Stock Reject in Zentiq - via Mobile App',
    insight_sub_types: [{type: insight_super_type, data: [{insight_id: id, attributes: []}]}],
  },
});
