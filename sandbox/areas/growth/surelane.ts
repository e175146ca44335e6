import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {listingWith} from '../../shop/listings';

interface Change {
  listing_ids: string[];
  action: string;
}

/** The badge of quality. */
export const surelane: Area = {
  rootFields: {
    metrics_updateSurelane({listing_ids, action}: Change, {shop}: SellerCall) {
      const [from, to] =
        action === 'OPTIN'
          ? (['eligible', 'surelane'] as const)
          : (['surelane', 'eligible'] as const);
      const listings = listing_ids.map(id => listingWith(shop, id));
      const refused = listings.find(({tier}) => tier !== from);
      if (refused) throw new Refusal(404, {message: `${refused.id} can’t be changed`});
      listings.forEach(listing => (listing.tier = to));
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
