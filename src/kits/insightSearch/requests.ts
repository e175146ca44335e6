import {gql} from '@/runtime/graphql';
import {type GetInsightBucketsDocument} from './requests.types';

/** How many price recommendations a seller has, in each way of counting that some screen shows. */
export const GET_INSIGHTS: GetInsightBucketsDocument = gql`
  query GetInsightBuckets(
    $viewId: String
    $searchFilters: InsightSearchInput
    $newProductsApModelFilters: InsightSearchInput
    $valueTagsFilters: InsightSearchInput
  ) {
    metrics_insightSearch(viewId: $viewId, searchFilters: $searchFilters) {
      ...InsightCount
    }
    newProductsApModelCount: metrics_insightSearch(
      viewId: $viewId
      searchFilters: $newProductsApModelFilters
    ) {
      ...InsightCount
    }
    valueTagsCount: metrics_insightSearch(viewId: $viewId, searchFilters: $valueTagsFilters) {
      ...InsightCount
    }
    metrics_fetchPriceRecoConfig {
      valueTagsMeta {
        valueTagsDisplayInfo {
          id: tagKey
          tagKey
          displayName
        }
      }
    }
  }
  fragment InsightCount on InsightPage {
    aggregations {
      buckets {
        key
        aggregation_count
      }
    }
  }
`;
