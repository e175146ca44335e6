// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightSearchInput} from '@/runtime/graphql/inputs.types';

export type InsightGroups = {
  aggregations: Array<{
    aggregation_name: string | null;
    buckets: Array<{
      aggregation_count: string;
      buckets: Array<{aggregation_count: string; key: string; label: string | null}> | null;
      key: string;
      label: string | null;
      sub_aggregation_name: string | null;
    }> | null;
  }> | null;
};

export type ValueTag = {
  id: string;
  tagKey: string;
  displayName: string;
  valueTagIcon: string | null;
  valueTagIconFallback: string | null;
};

export type GetInsightBucketsDocument = TypedDocumentNode<
  {
    metrics_insightSearch: InsightGroups | null;
    newProductsApModelCount: InsightGroups | null;
    valueTagsCount: InsightGroups | null;
    metrics_fetchPriceRecoConfig: {
      valueTagsMeta: {valueTagsDisplayInfo: ValueTag[] | null} | null;
    } | null;
  },
  {
    viewId?: string | null;
    searchFilters?: InsightSearchInput | null;
    newProductsApModelFilters?: InsightSearchInput | null;
    valueTagsFilters?: InsightSearchInput | null;
  }
>;
