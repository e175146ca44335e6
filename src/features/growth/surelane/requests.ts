import {hasTaken} from '@/kits/listings';
import {gql, mutate} from '@/runtime/graphql';
import {type UpdateSurelaneDocument} from './requests.types';

const UPDATE_SURELANE: UpdateSurelaneDocument = gql`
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

/** Puts a listing into the programme, or takes it out. */
export const updateSurelane = (listingId: string, action: 'OPTIN' | 'OPTOUT') =>
  mutate(
    UPDATE_SURELANE,
    {
      searchFilters: {internal_state: 'ACTIVE', listing_tier: 'eligible'},
      listingIds: [listingId],
      action,
      count: 1,
    },
    {
      changes: 'listings',
      refusal: reply => !reply.metrics_updateSurelane && 'Something went wrong',
      isDone: async () =>
        (await hasTaken(listingId, action)) && {metrics_updateSurelane: {success: true}},
    },
  );
