import {type InsightUpdate, updateInsight} from '@/kits/insightUpdate';
import {sellsAt, showInLists} from '@/kits/listings';
import {type PriceReco} from './priceReco';

const insightType = 'price_recommendation';

/** What an accepted price is reported with; whatever is missing stays out of the text. */
const metadataOf = ({enriched_attributes, insight_attributes}: PriceReco) =>
  JSON.stringify({
    adoption_value_tag: insight_attributes?.value_tags?.join(', ') ?? '',
    current_osp: enriched_attributes?.orvanta_selling_price ?? undefined,
    mrp: enriched_attributes?.mrp ?? '',
    product_id: enriched_attributes?.product_id ?? '',
    recommended_osp: insight_attributes?.recommended_osp ?? undefined,
    group_id: insight_attributes?.group_id ?? undefined,
  });

function updateSinglePriceReco(
  insight: PriceReco,
  viewId: string,
  action: 'UPDATE' | 'REJECT',
  reason: string,
  price?: number | null,
): InsightUpdate {
  const {id, entity_id, insight_super_type, insight_sub_type} = insight;
  const change = {
    action: 'LISTING_SELLING_PRICE_UPDATE',
    granular_key: 'listing_id',
    granular_value: entity_id,
    actionable_key_name: 'selling_price',
    actionable_key_value: String(price),
    metaDataString: metadataOf(insight),
  };
  const attributes = action === 'UPDATE' ? [change] : [];
  return {
    viewId,
    insightType,
    documentName: insightType,
    insightMeta: {
      action,
      reason: `${reason} via mobile app`,
      insight_super_types: [
        {type: insight_super_type, data: [{insight_id: id, insight_sub_type, attributes}]},
      ],
    },
  };
}

/** Sells at the recommended price, also the variants; or at another that the seller has typed. */
export function acceptance(insight: PriceReco, price?: number) {
  const recommended = insight.insight_attributes?.recommended_osp;
  const isOwnPrice = !!price && price !== recommended;
  return updateSinglePriceReco(
    insight,
    isOwnPrice
      ? 'pr.insight_update_attributes_view_v2'
      : 'pr.insight_update_attributes_with_variants_view',
    'UPDATE',
    'Price recommendation accepted',
    price || recommended,
  );
}

export const rejection = (insight: PriceReco, reason?: string) =>
  updateSinglePriceReco(
    insight,
    'pr.insight_reject_view_v2',
    'REJECT',
    reason || 'Price recommendation rejected without reason',
  );

export async function acceptPrice(insight: PriceReco, price?: number) {
  const {entity_id, insight_attributes} = insight;
  const ssp = price || insight_attributes?.recommended_osp;
  const result = await updateInsight(acceptance(insight, price), () => sellsAt(entity_id, ssp));
  if (!result.error && ssp) showInLists(entity_id, {ssp});
  return result;
}

export const rejectPrice = (insight: PriceReco, reason?: string) =>
  updateInsight(rejection(insight, reason));
