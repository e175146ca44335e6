// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type InsightSearchInput, type InsightPaginationInput} from '@/runtime/graphql/inputs.types';

export type GetInsightCardQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
  pagination?: InsightPaginationInput | null | undefined;
  insightType?: string | null | undefined;
  documentName?: string | null | undefined;
};

export type GetInsightCardQuery = {
  csInsights: {aggregations: Array<{buckets: Array<CustomerInsight> | null}> | null} | null;
};

export type CustomerInsight = {key: string; buckets: Array<VerticalInsight> | null};

export type VerticalInsight = {
  sub_aggregation_name: string | null;
  value: number | null;
  vertical_key: string;
  buckets: Array<{sub_aggregation_name: string | null; value: number | null}> | null;
};

export type GetInsightCardDocument = TypedDocumentNode<
  GetInsightCardQuery,
  GetInsightCardQueryVariables
>;
