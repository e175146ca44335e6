import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {remember, type Shop} from '../../market';
import {type Insight, insightsOf, settle} from '../insights/records';

interface Change {
  listing_ids: string[];
  action: string;
}

/** The advice that each listing had before it joined: it holds again when the listing leaves. */
const takenOf = remember((_: Shop) => new Map<string, Insight>());

/** The badge of quality. */
export const surelane: Area = {
  rootFields: {
    metrics_updateSurelane({listing_ids, action}: Change, {shop}: SellerCall) {
      const taken = takenOf(shop);
      for (const id of listing_ids) {
        const isJoining = action === 'OPTIN';
        const insight = isJoining
          ? insightsOf(shop).find(({kind, listing}) => kind === 'badge' && listing.id === id)
          : taken.get(id);
        if (!insight) throw new Refusal(404, {message: `${id} can’t be changed`});
        insight.listing.tier = isJoining ? 'surelane' : 'eligible';
        if (isJoining) {
          taken.set(id, insight);
          settle(shop, other => other === insight);
        } else {
          taken.delete(id);
          insightsOf(shop).push(insight);
        }
      }
      return {success: true};
    },
  },
  schema: /* GraphQL */ `
    extend type Mutation {
      metrics_updateSurelane(
        search_filters: SearchFilter!
        listing_ids: [String!]!
        action: String!
        count: Float!
      ): GrowthSurelaneReply
    }
    input SearchFilter {
      internal_state: String
      listing_tier: String
    }
    type GrowthSurelaneReply {
      success: Boolean
    }
  `,
};
