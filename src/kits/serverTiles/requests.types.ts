// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {
  type MazzorMinMaxInputs,
  type MazzorSearchArgs,
  type SelectionFilterInput,
  type SelectionSortInput,
} from '@/runtime/graphql/inputs.types';

export type SelectionGetSelectionInsightTopVerticalsDocument = TypedDocumentNode<
  {
    selection_getSelectionInsightTopVerticals: {
      insights: Array<{insight_type: string; top_verticals: string[] | null}> | null;
    } | null;
  },
  object
>;

export type GetSelectionRecommendationsDocument = TypedDocumentNode<
  {getSelectionRecommendations: Array<{firstImageUrl: string | null}> | null},
  {filters: SelectionFilterInput[]; sort: SelectionSortInput; pageNumber: number; pageSize: number}
>;

export type LqsGetSellerMetricsDocument = TypedDocumentNode<
  {sellerMetrics: {seller_score: number | null; rating_level: string | null} | null},
  object
>;

export type SelectionGetGmvLossDocument = TypedDocumentNode<
  {
    getGmvLoss: {
      aggregations: Array<{buckets: Array<{value: number | null}> | null}> | null;
    } | null;
  },
  object
>;

export type GetTop3QualityReturnRecommendationsDocument = TypedDocumentNode<
  {getQualityReturnRecommendations: Array<{firstImageUrl: string | null}> | null},
  object
>;

export type MazzorMinMaxDatesQueryDocument = TypedDocumentNode<
  {metrics_mazzorMinMaxDates: {time_max: string | null} | null},
  {args?: MazzorMinMaxInputs | null}
>;

export type MazzorMetricsSearchDocument = TypedDocumentNode<
  {current: WeekTotal | null; prev: WeekTotal | null},
  {current?: MazzorSearchArgs | null; prev?: MazzorSearchArgs | null}
>;

export type WeekTotal = {
  data: Array<{gross_amount: number | null} | {impression: number | null}> | null;
};
