// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightSearchInput} from '@/runtime/graphql/inputs.types';

export type GetInsightBucketsDocument = TypedDocumentNode<
  {
    metrics_insightSearch: InsightCount | null;
    newProductsApModelCount: InsightCount | null;
    valueTagsCount: InsightCount | null;
    metrics_fetchPriceRecoConfig: {
      valueTagsMeta: {
        valueTagsDisplayInfo: Array<{id: string; tagKey: string; displayName: string}> | null;
      } | null;
    } | null;
  },
  {
    viewId?: string | null;
    searchFilters?: InsightSearchInput | null;
    newProductsApModelFilters?: InsightSearchInput | null;
    valueTagsFilters?: InsightSearchInput | null;
  }
>;

export type InsightCount = {
  aggregations: Array<{buckets: Array<{key: string; aggregation_count: string}> | null}> | null;
};
