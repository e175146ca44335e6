// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightSearchInput} from '@/runtime/graphql/inputs.types';

export type MetricsInsightCountDocument = TypedDocumentNode<
  {metrics_insightCount: InsightTypeCount[] | null},
  {viewId?: string | null; searchFilters?: InsightSearchInput | null}
>;

export type InsightTypeCount = {insight_type: string; insight_label: string; count: number};

export type InsightProduct = {
  entityViews: Array<{
    view: {
      product_id: string | null;
      clean_title: string | null;
      image_url: Array<{dimension: string | null; url: string | null}> | null;
    } | null;
  }> | null;
};
