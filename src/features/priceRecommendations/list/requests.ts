import {INSIGHT_GROUPS, VALUE_TAG} from '@/kits/insightSearch';
import {gql} from '@/runtime/graphql';
import {
  type GetInsightBucketsDocument,
  type GetInsightImpactDocument,
  type GetInsightTagsDocument,
  type GetSearchFiltersDocument,
} from './requests.types';

/** For which products prices are recommended. */
export const GET_INSIGHT_TAGS: GetInsightTagsDocument = gql`
  query GetInsightTags($viewId: String, $searchFilters: InsightSearchInput) {
    metrics_insightSearch(viewId: $viewId, searchFilters: $searchFilters) {
      ...InsightGroups
    }
  }
  ${INSIGHT_GROUPS}
`;

/** By which strategies, and which value tags the prices would win. */
export const GET_INSIGHT_BUCKETS: GetInsightBucketsDocument = gql`
  query GetInsightBuckets($viewId: String, $searchFilters: InsightSearchInput) {
    metrics_insightSearch(viewId: $viewId, searchFilters: $searchFilters) {
      ...InsightGroups
    }
    metrics_fetchPriceRecoConfig {
      valueTagsMeta {
        valueTagsDisplayInfo {
          ...ValueTag
          isEventTag
        }
      }
    }
  }
  ${INSIGHT_GROUPS}
  ${VALUE_TAG}
`;

/** What the recommendations can be filtered by. */
export const GET_SEARCH_FILTERS: GetSearchFiltersDocument = gql`
  query GetSearchFilters($viewId: String, $searchFilters: InsightSearchInput) {
    metrics_insightSearch(viewId: $viewId, searchFilters: $searchFilters) {
      meta_data {
        key
        label
        value
      }
    }
  }
`;

/** What other sellers got from following such recommendations. */
export const GET_INSIGHT_IMPACT: GetInsightImpactDocument = gql`
  query GetInsightImpact(
    $viewId: String
    $searchFilters: InsightSearchInput
    $pagination: InsightPaginationInput
    $insightType: String = "price_reco_insight_history"
  ) {
    metrics_insightSearch(
      viewId: $viewId
      searchFilters: $searchFilters
      pagination: $pagination
      insightType: $insightType
    ) {
      aggregations {
        aggregation_name
        buckets {
          aggregation_count
          key
          label
        }
        value
      }
    }
  }
`;
