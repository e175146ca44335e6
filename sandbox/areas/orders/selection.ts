import {type Area} from '../../area';

/** What the programme of recommended products does for the seller. */
export const selection: Area = {
  rootFields: {
    selection_getProductOpportunityImpact: () => ({
      listing_count: 36,
      percentage_growth: 12.4,
      units: 210,
      gmv: 164300,
      listing_count30d: 8,
      units30d: 64,
      gmv30d: 48200,
    }),
  },
  schema: /* GraphQL */ `
    extend type Query {
      selection_getProductOpportunityImpact(body: GetOpportunityImpactBody): OrdersSelectionImpact
    }
    input GetOpportunityImpactBody {
      filters: [OpportunityFilter]
    }
    input OpportunityFilter {
      filter_type: String
      field_name: String
      values: [String]
    }
    type OrdersSelectionImpact {
      listing_count: Int
      percentage_growth: Float
      units: Int
      gmv: Float
      listing_count30d: Int
      units30d: Int
      gmv30d: Float
    }
  `,
};
