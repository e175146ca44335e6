// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type InsightSearchInput} from '@/runtime/graphql/inputs.types';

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
