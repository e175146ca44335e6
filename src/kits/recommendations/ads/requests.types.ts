// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightPaginationInput, type InsightSearchInput} from '@/runtime/graphql/inputs.types';
import {type InsightProduct} from '../requests.types';

export type MetricsInsightSearchDocument = TypedDocumentNode<
  {
    metrics_insightSearch: {
      insights_list: AdsInsight[] | null;
      total_insights: number | null;
    } | null;
  },
  {
    viewId?: string | null;
    pagination?: InsightPaginationInput | null;
    searchFilters?: InsightSearchInput | null;
    insightType?: string | null;
    documentName?: string | null;
  }
>;

export type AdsInsight = {
  id: string;
  entity_id: string;
  enriched_attributes: {
    category: string | null;
    orvanta_selling_price: number | null;
    stock: number | null;
    units_sale_of_product: number | null;
    sku_id: string | null;
  } | null;
  insight_attributes: {ppv: number | null} | null;
  product_attributes: InsightProduct | null;
};
