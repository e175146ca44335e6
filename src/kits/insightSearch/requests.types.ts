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

export type GetInsightBucketsQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
  newProductsApModelFilters?: InsightSearchInput | null | undefined;
  valueTagsFilters?: InsightSearchInput | null | undefined;
};

export type GetInsightBucketsQuery = {
  metrics_insightSearch: InsightCount | null;
  newProductsApModelCount: InsightCount | null;
  valueTagsCount: InsightCount | null;
  metrics_fetchPriceRecoConfig: {
    valueTagsMeta: {
      valueTagsDisplayInfo: Array<{tagKey: string; displayName: string; id: string}> | null;
    } | null;
  } | null;
};

export type InsightCount = {
  aggregations: Array<{buckets: Array<{key: string; aggregation_count: string}> | null}> | null;
};

export type GetInsightBucketsDocument = TypedDocumentNode<
  GetInsightBucketsQuery,
  GetInsightBucketsQueryVariables
>;
