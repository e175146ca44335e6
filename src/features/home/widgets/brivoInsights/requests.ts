import {gql} from '@/runtime/graphql';
import {type GetInsightCardDocument} from './requests.types';

/** A card's buckets are figures, or one for each vertical with its own figures. */
export const GET_INSIGHT_CARDS: GetInsightCardDocument = gql`
  query getInsightCard(
    $viewId: String
    $searchFilters: InsightSearchInput
    $pagination: InsightPaginationInput
    $insightType: String
    $documentName: String
  ) {
    metrics_insightSearch(
      viewId: $viewId
      searchFilters: $searchFilters
      pagination: $pagination
      insightType: $insightType
      documentName: $documentName
    ) {
      aggregations {
        buckets {
          ...InsightCard
        }
      }
    }
  }
  fragment InsightCard on InsightBucket {
    key
    aggregation_count
    buckets {
      ...VerticalInsight
    }
  }
  fragment VerticalInsight on InsightBucket {
    key
    sub_aggregation_name
    value
    buckets {
      sub_aggregation_name
      value
    }
  }
`;
