import {gql} from '@/runtime/graphql';
import {type SelectionGetProductOpportunityImpactDocument} from './requests.types';

/** What selling recommended products has brought the seller. `30d`: in the last 30 days. */
export const GET_SELLER_DATA: SelectionGetProductOpportunityImpactDocument = gql`
  query Selection_getProductOpportunityImpact($body: GetOpportunityImpactBody) {
    selection_getProductOpportunityImpact(body: $body) {
      ...SelectionImpact
    }
  }
  fragment SelectionImpact on OrdersSelectionImpact {
    listing_count
    percentage_growth
    units
    gmv
    listing_count30d
    units30d
    gmv30d
  }
`;
