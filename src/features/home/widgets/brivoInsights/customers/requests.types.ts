// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightPaginationInput, type InsightSearchInput} from '@/runtime/graphql/inputs.types';

export type GetInsightCardDocument = TypedDocumentNode<
  {
    csInsights: {
      aggregations: Array<{
        aggregation_name: string | null;
        buckets: CustomerInsight[] | null;
      }> | null;
    } | null;
  },
  {
    viewId?: string | null;
    searchFilters?: InsightSearchInput | null;
    pagination?: InsightPaginationInput | null;
    insightType?: string | null;
    documentName?: string | null;
  }
>;

export type CustomerInsight = {
  key: string;
  aggregation_count: string;
  sub_aggregation_name: string | null;
  buckets: VerticalInsight[] | null;
};

export type VerticalInsight = {
  vertical_key: string;
  aggregation_count: string;
  sub_aggregation_name: string | null;
  value: number | null;
  buckets: Array<{sub_aggregation_name: string | null; value: number | null}> | null;
};
