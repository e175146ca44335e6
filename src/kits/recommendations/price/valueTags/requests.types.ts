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

export type FetchValueTagsInfoQueryVariables = {
  viewId?: string | null | undefined;
  valueTagsFilters?: InsightSearchInput | null | undefined;
};

export type FetchValueTagsInfoQuery = {
  tagsInfo: {
    valueTagsMeta: {valueTagsDisplayInfo: Array<ValueTagDisplayInfo> | null} | null;
  } | null;
  tagsRecoCounts: {
    aggregations: Array<{buckets: Array<{aggregation_count: string; key: string}> | null}> | null;
  } | null;
};

export type ValueTagDisplayInfo = {
  tagKey: string;
  displayName: string;
  ovAppImageUrl: string | null;
  howToGetInfo: Array<string> | null;
  valueTagIcon: string | null;
  valueTagIconFallback: string | null;
  id: string;
  goodnessTexts: Array<{icon: string | null; text: string | null}> | null;
};

export type FetchValueTagsInfoDocument = TypedDocumentNode<
  FetchValueTagsInfoQuery,
  FetchValueTagsInfoQueryVariables
>;
