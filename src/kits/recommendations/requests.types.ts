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

export type MetricsInsightCountQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
};

export type MetricsInsightCountQuery = {metrics_insightCount: Array<InsightTypeCount> | null};

export type InsightTypeCount = {insight_type: string; insight_label: string; count: number};

export type InsightProduct = {
  entityViews: Array<{
    view: {
      product_id: string | null;
      clean_title: string | null;
      image_url: Array<{url: string | null}> | null;
    } | null;
  }> | null;
};

export type MetricsInsightCountDocument = TypedDocumentNode<
  MetricsInsightCountQuery,
  MetricsInsightCountQueryVariables
>;
