import {gql} from '@/runtime/graphql';
import {type GetInsightCardDocument} from './requests.types';

/** The inner buckets are figures, or one for each vertical with its own figures. */
export const GET_CS_INSIGHTS: GetInsightCardDocument = gql`
  query getInsightCard(
    $viewId: String
    $searchFilters: InsightSearchInput
    $pagination: InsightPaginationInput
    $insightType: String
    $documentName: String
  ) {
    csInsights: metrics_insightSearch(
      viewId: $viewId
      searchFilters: $searchFilters
      pagination: $pagination
      insightType: $insightType
      documentName: $documentName
    ) {
      aggregations {
        aggregation_name
        buckets {
          ...CustomerInsight
        }
      }
    }
  }
  fragment CustomerInsight on InsightBucket {
    key
    aggregation_count
    sub_aggregation_name
    buckets {
      ...VerticalInsight
    }
  }
  fragment VerticalInsight on InsightBucket {
    vertical_key: key
    aggregation_count
    sub_aggregation_name
    value
    buckets {
      sub_aggregation_name
      value
    }
  }
`;
