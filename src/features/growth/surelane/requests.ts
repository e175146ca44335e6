import {gql} from '@/runtime/graphql';
import {type UpdateSurelaneDocument} from './requests.types';

export const UPDATE_SURELANE: UpdateSurelaneDocument = gql`
  mutation UpdateSurelane(
    $searchFilters: SearchFilter!
    $listingIds: [String!]!
    $action: String!
    $count: Float!
  ) {
    metrics_updateSurelane(
      search_filters: $searchFilters
      listing_ids: $listingIds
      action: $action
      count: $count
    ) {
      success
    }
  }
`;
