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
