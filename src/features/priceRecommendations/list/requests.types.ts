// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightPaginationInput, type InsightSearchInput} from '@/runtime/graphql/inputs.types';
import {type InsightGroups, type ValueTag} from '@/kits/insightSearch/requests.types';

export type GetInsightTagsDocument = TypedDocumentNode<
  {metrics_insightSearch: InsightGroups | null},
  {viewId?: string | null; searchFilters?: InsightSearchInput | null}
>;

export type GetInsightBucketsDocument = TypedDocumentNode<
  {
    metrics_insightSearch: InsightGroups | null;
    metrics_fetchPriceRecoConfig: {
      valueTagsMeta: {
        valueTagsDisplayInfo: Array<ValueTag & {isEventTag: boolean | null}> | null;
      } | null;
    } | null;
  },
  {viewId?: string | null; searchFilters?: InsightSearchInput | null}
>;

export type GetSearchFiltersDocument = TypedDocumentNode<
  {
    metrics_insightSearch: {
      meta_data: Array<{key: string; label: string; value: string[] | null}> | null;
    } | null;
  },
  {viewId?: string | null; searchFilters?: InsightSearchInput | null}
>;

export type GetInsightImpactDocument = TypedDocumentNode<
  {
    metrics_insightSearch: {
      aggregations: Array<{
        aggregation_name: string | null;
        buckets: Array<{aggregation_count: string; key: string; label: string | null}> | null;
        value: number | null;
      }> | null;
    } | null;
  },
  {
    viewId?: string | null;
    searchFilters?: InsightSearchInput | null;
    pagination?: InsightPaginationInput | null;
    insightType?: string | null;
  }
>;
