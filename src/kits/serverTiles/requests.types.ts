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
  {
    getSelectionRecommendations: Array<{
      mapped_osn: string | null;
      firstImageUrl: string | null;
    }> | null;
  },
  {filters: SelectionFilterInput[]; sort: SelectionSortInput; pageNumber: number; pageSize: number}
>;

export type LqsGetSellerMetricsDocument = TypedDocumentNode<
  {
    sellerMetrics: {
      seller_id: string | null;
      is_ru_used: boolean | null;
      seller_score: number | null;
      top_categories: string[] | null;
      display_name: string | null;
      rating_level: string | null;
      last_update: string | null;
      next_update: string | null;
    } | null;
  },
  object
>;

export type SelectionGetGmvLossDocument = TypedDocumentNode<
  {
    getGmvLoss: {
      aggregations: Array<{
        buckets: Array<{value: number | null; aggregation_count: string | null}> | null;
      }> | null;
    } | null;
  },
  object
>;

export type GetTop3QualityReturnRecommendationsDocument = TypedDocumentNode<
  {getQualityReturnRecommendations: Array<{firstImageUrl: string | null}> | null},
  object
>;

export type MazzorMinMaxDatesQueryDocument = TypedDocumentNode<
  {metrics_mazzorMinMaxDates: {time_max: string | null; time_min: string | null} | null},
  {args?: MazzorMinMaxInputs | null}
>;

export type MazzorMetricsSearchDocument = TypedDocumentNode<
  {current: WeekTotal | null; prev: WeekTotal | null},
  {current?: MazzorSearchArgs | null; prev?: MazzorSearchArgs | null}
>;

export type WeekTotal = {
  data: Array<
    {
      derived_metrics: Array<{name: string | null; value: number | null}> | null;
      timestamp: string | null;
    } & (
      | {gross_units: number | null; gross_amount: number | null}
      | {sales: number | null; ppv: number | null; impression: number | null}
    )
  > | null;
  date_range: {start_date: string | null; end_date: string | null} | null;
  has_exceptional_context: boolean | null;
  interval: string | null;
  pivot: string[] | null;
  seller_id: string | null;
};
