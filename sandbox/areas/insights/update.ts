import dayjs from 'dayjs';
import {type Area, type SellerCall} from '../../area';
import {changePrice, listingWith} from '../../shop/listings';
import {settle} from './records';

interface Change {
  action: 'LISTING_STOCK_UPDATE' | 'LISTING_SELLING_PRICE_UPDATE';
  /** The listing's id. */
  granular_value: string;
  actionable_key_value: string;
  /** JSON text. */
  metaDataString: string;
}

interface Group {
  data: {insight_id: string; attributes: Change[]}[];
}

interface InsightMeta {
  insight_sub_types?: Group[];
  insight_super_types?: Group[];
}

function apply(
  {action, granular_value, actionable_key_value, metaDataString}: Change,
  {shop}: SellerCall,
) {
  const listing = listingWith(shop, granular_value);
  const value = Number(actionable_key_value);
  if (action === 'LISTING_SELLING_PRICE_UPDATE') return changePrice(listing, value);
  listing.stock[JSON.parse(metaDataString).location_id] = value;
  listing.changedAt = dayjs();
}

/** Recommendations that a seller takes on or turns down: either way they are dealt with. */
export const update: Area = {
  rootFields: {
    metrics_insightUpdate({insightMeta}: {insightMeta: InsightMeta}, call: SellerCall) {
      const {insight_sub_types = [], insight_super_types = []} = insightMeta;
      for (const {insight_id, attributes} of [...insight_sub_types, ...insight_super_types].flatMap(
        group => group.data,
      )) {
        attributes.forEach(change => apply(change, call));
        settle(call.shop, insight_id);
      }
      return {insightUpdated: true};
    },
  },

  schema: /* GraphQL */ `
    extend type Mutation {
      metrics_insightUpdate(
        viewId: String
        insightMeta: InsightMeta
        insightType: String
        documentName: String
      ): InsightUpdateReply
    }
    type InsightUpdateReply {
      insightUpdated: Boolean
    }
    input InsightMeta {
      action: String
      reason: String
      insight_sub_types: [InsightUpdateGroup!]
      insight_super_types: [InsightUpdateGroup!]
    }
    input InsightUpdateGroup {
      type: String
      data: [InsightUpdateChoice!]
    }
    input InsightUpdateChoice {
      insight_id: String
      insight_sub_type: String
      attributes: [InsightUpdateChange!]
    }
    input InsightUpdateChange {
      action: String
      granular_key: String
      granular_value: String
      actionable_key_name: String
      actionable_key_value: String
      metaDataString: String
    }
  `,
};
