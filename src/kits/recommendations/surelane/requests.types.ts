// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightPaginationInput} from '@/runtime/graphql/inputs.types';
import {type InsightProduct} from '../requests.types';

export type MetricsInsightSearchDocument = TypedDocumentNode<
  {
    metrics_insightSearch: {
      insights_list: SurelaneInsight[] | null;
      total_insights: number | null;
    } | null;
  },
  {viewId?: string | null; pagination?: InsightPaginationInput | null}
>;

export type SurelaneInsight = {
  id: string;
  entity_id: string;
  insight_attributes: {
    sku_id: string | null;
    orvanta_selling_price: number | null;
    stock: number | null;
  } | null;
  product_attributes: InsightProduct | null;
};
