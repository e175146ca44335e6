// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type InsightSearchInput = {
  filter_by?: Array<InsightFilterInput> | null | undefined;
  group_by?: Array<InsightGroup> | null | undefined;
  order_by?: Array<InsightOrder> | null | undefined;
};

export type InsightFilterInput = {
  filter_type: string;
  field_name: string;
  values?: Array<string> | null | undefined;
  from?: string | null | undefined;
  to?: string | null | undefined;
};

export type InsightGroup = {
  grouping_name: string;
  field_name: string;
  sort_order?: string | null | undefined;
  group_type?: string | null | undefined;
  child?: InsightGroup | null | undefined;
  sub_aggs?: Array<InsightGroup> | null | undefined;
};

export type InsightOrder = {
  field_name: string;
  order: string;
};

export type InsightPaginationInput = {
  page_number: number;
  page_size: number;
};

export type GetInsightCardQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
  pagination?: InsightPaginationInput | null | undefined;
  insightType?: string | null | undefined;
  documentName?: string | null | undefined;
};

export type GetInsightCardQuery = {
  pfInsights: {aggregations: Array<{buckets: Array<FunnelInsight> | null}> | null} | null;
};

export type FunnelInsight = {
  key: string;
  aggregation_count: string;
  buckets: Array<{sub_aggregation_name: string | null; value: number | null}> | null;
};

export type GetInsightCardDocument = TypedDocumentNode<
  GetInsightCardQuery,
  GetInsightCardQueryVariables
>;
