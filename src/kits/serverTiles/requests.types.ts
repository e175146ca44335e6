// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {
  type MazzorMinMaxInputs,
  type MazzorSearchArgs,
  type SelectionFilterInput,
  type SelectionSortInput,
} from '@/runtime/graphql/inputs.types';

export type SelectionGetSelectionInsightTopVerticalsQueryVariables = object;

export type SelectionGetSelectionInsightTopVerticalsQuery = {
  selection_getSelectionInsightTopVerticals: {
    insights: Array<{insight_type: string; top_verticals: Array<string> | null}> | null;
  } | null;
};

export type GetSelectionRecommendationsQueryVariables = {
  filters: Array<SelectionFilterInput>;
  sort: SelectionSortInput;
  pageNumber: number;
  pageSize: number;
};

export type GetSelectionRecommendationsQuery = {
  getSelectionRecommendations: Array<{firstImageUrl: string | null}> | null;
};

export type LqsGetSellerMetricsQueryVariables = object;

export type LqsGetSellerMetricsQuery = {
  sellerMetrics: {seller_score: number | null; rating_level: string | null} | null;
};

export type SelectionGetGmvLossQueryVariables = object;

export type SelectionGetGmvLossQuery = {
  getGmvLoss: {aggregations: Array<{buckets: Array<{value: number | null}> | null}> | null} | null;
};

export type GetTop3QualityReturnRecommendationsQueryVariables = object;

export type GetTop3QualityReturnRecommendationsQuery = {
  getQualityReturnRecommendations: Array<{firstImageUrl: string | null}> | null;
};

export type MazzorMinMaxDatesQueryQueryVariables = {
  args?: MazzorMinMaxInputs | null | undefined;
};

export type MazzorMinMaxDatesQueryQuery = {
  metrics_mazzorMinMaxDates: {time_max: string | null} | null;
};

export type MazzorSalesQueryVariables = {
  current?: MazzorSearchArgs | null | undefined;
  prev?: MazzorSearchArgs | null | undefined;
};

export type MazzorSalesQuery = {
  current: {data: Array<{total: number | null} | Record<PropertyKey, never>> | null} | null;
  prev: {data: Array<{total: number | null} | Record<PropertyKey, never>> | null} | null;
};

export type MazzorImpressionsQueryVariables = {
  current?: MazzorSearchArgs | null | undefined;
  prev?: MazzorSearchArgs | null | undefined;
};

export type MazzorImpressionsQuery = {
  current: {data: Array<{total: number | null} | Record<PropertyKey, never>> | null} | null;
  prev: {data: Array<{total: number | null} | Record<PropertyKey, never>> | null} | null;
};

export type SelectionGetSelectionInsightTopVerticalsDocument = TypedDocumentNode<
  SelectionGetSelectionInsightTopVerticalsQuery,
  SelectionGetSelectionInsightTopVerticalsQueryVariables
>;

export type GetSelectionRecommendationsDocument = TypedDocumentNode<
  GetSelectionRecommendationsQuery,
  GetSelectionRecommendationsQueryVariables
>;

export type LqsGetSellerMetricsDocument = TypedDocumentNode<
  LqsGetSellerMetricsQuery,
  LqsGetSellerMetricsQueryVariables
>;

export type SelectionGetGmvLossDocument = TypedDocumentNode<
  SelectionGetGmvLossQuery,
  SelectionGetGmvLossQueryVariables
>;

export type GetTop3QualityReturnRecommendationsDocument = TypedDocumentNode<
  GetTop3QualityReturnRecommendationsQuery,
  GetTop3QualityReturnRecommendationsQueryVariables
>;

export type MazzorMinMaxDatesQueryDocument = TypedDocumentNode<
  MazzorMinMaxDatesQueryQuery,
  MazzorMinMaxDatesQueryQueryVariables
>;

export type MazzorSalesDocument = TypedDocumentNode<MazzorSalesQuery, MazzorSalesQueryVariables>;

export type MazzorImpressionsDocument = TypedDocumentNode<
  MazzorImpressionsQuery,
  MazzorImpressionsQueryVariables
>;
