// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightPaginationInput, type InsightSearchInput} from '@/runtime/graphql/inputs.types';

export type GetInsightCardDocument = TypedDocumentNode<
  {
    pfInsights: {
      aggregations: Array<{
        aggregation_name: string | null;
        buckets: FunnelInsight[] | null;
      }> | null;
      meta_data: Array<{key: string; value: string[] | null}> | null;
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

export type FunnelInsight = {
  key: string;
  aggregation_count: string;
  buckets: Array<{sub_aggregation_name: string | null; value: number | null}> | null;
};
