import {gql} from '@/runtime/graphql';
import {type GetInsightCardDocument} from './requests.types';

export const GET_PF_INSIGHTS: GetInsightCardDocument = gql`
  query getInsightCard(
    $viewId: String
    $searchFilters: InsightSearchInput
    $pagination: InsightPaginationInput
    $insightType: String
    $documentName: String
  ) {
    pfInsights: metrics_insightSearch(
      viewId: $viewId
      searchFilters: $searchFilters
      pagination: $pagination
      insightType: $insightType
      documentName: $documentName
    ) {
      aggregations {
        aggregation_name
        buckets {
          ...FunnelInsight
        }
      }
      meta_data {
        key
        value
      }
    }
  }
  fragment FunnelInsight on InsightBucket {
    key
    aggregation_count
    buckets {
      sub_aggregation_name
      value
    }
  }
`;
