import {gql} from '@/runtime/graphql';
import {type GetInsightBucketsDocument} from './requests.types';

/**
 * How many recommendations there are, group by group. All who count ask for the same: the cache keeps one
 * answer to each question, and one with less in it would make the others ask again.
 */
export const INSIGHT_GROUPS = gql`
  fragment InsightGroups on InsightPage {
    aggregations {
      aggregation_name
      buckets {
        aggregation_count
        buckets {
          aggregation_count
          key
          label
        }
        key
        label
        sub_aggregation_name
      }
    }
  }
`;

/** A badge that buyers see on listings with a good price. */
export const VALUE_TAG = gql`
  fragment ValueTag on InsightValueTag {
    id: tagKey
    tagKey
    displayName
    valueTagIcon
    valueTagIconFallback
  }
`;

/** How many price recommendations a seller has, in each way of counting that some screen shows. */
export const GET_INSIGHTS: GetInsightBucketsDocument = gql`
  query GetInsightBuckets(
    $viewId: String
    $searchFilters: InsightSearchInput
    $newProductsApModelFilters: InsightSearchInput
    $valueTagsFilters: InsightSearchInput
  ) {
    metrics_insightSearch(viewId: $viewId, searchFilters: $searchFilters) {
      ...InsightGroups
    }
    newProductsApModelCount: metrics_insightSearch(
      viewId: $viewId
      searchFilters: $newProductsApModelFilters
    ) {
      ...InsightGroups
    }
    valueTagsCount: metrics_insightSearch(viewId: $viewId, searchFilters: $valueTagsFilters) {
      ...InsightGroups
    }
    metrics_fetchPriceRecoConfig {
      valueTagsMeta {
        valueTagsDisplayInfo {
          ...ValueTag
        }
      }
    }
  }
  ${INSIGHT_GROUPS}
  ${VALUE_TAG}
`;
