// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type InsightSearchInput, type InsightPaginationInput} from '@/runtime/graphql/inputs.types';

export type GetInsightTagsQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
};

export type GetInsightTagsQuery = {
  metrics_insightSearch: {
    aggregations: Array<{buckets: Array<InsightBucket> | null}> | null;
  } | null;
};

export type InsightBucket = {key: string; label: string | null; aggregation_count: string};

export type GetInsightBucketsQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
};

export type GetInsightBucketsQuery = {
  metrics_insightSearch: {
    aggregations: Array<{
      aggregation_name: string | null;
      buckets: Array<{
        key: string;
        aggregation_count: string;
        buckets: Array<{key: string; label: string | null; aggregation_count: string}> | null;
      }> | null;
    }> | null;
  } | null;
  metrics_fetchPriceRecoConfig: {
    valueTagsMeta: {
      valueTagsDisplayInfo: Array<{
        tagKey: string;
        valueTagIcon: string | null;
        valueTagIconFallback: string | null;
        displayName: string;
        isEventTag: boolean | null;
        id: string;
      }> | null;
    } | null;
  } | null;
};

export type GetSearchFiltersQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
};

export type GetSearchFiltersQuery = {
  metrics_insightSearch: {
    meta_data: Array<{key: string; label: string; value: Array<string> | null}> | null;
  } | null;
};

export type GetInsightImpactQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
  pagination?: InsightPaginationInput | null | undefined;
  insightType?: string | null | undefined;
};

export type GetInsightImpactQuery = {
  metrics_insightSearch: {
    aggregations: Array<{aggregation_name: string | null; value: number | null}> | null;
  } | null;
};

export type GetInsightTagsDocument = TypedDocumentNode<
  GetInsightTagsQuery,
  GetInsightTagsQueryVariables
>;

export type GetInsightBucketsDocument = TypedDocumentNode<
  GetInsightBucketsQuery,
  GetInsightBucketsQueryVariables
>;

export type GetSearchFiltersDocument = TypedDocumentNode<
  GetSearchFiltersQuery,
  GetSearchFiltersQueryVariables
>;

export type GetInsightImpactDocument = TypedDocumentNode<
  GetInsightImpactQuery,
  GetInsightImpactQueryVariables
>;
