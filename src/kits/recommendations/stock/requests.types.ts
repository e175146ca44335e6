// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightPaginationInput, type InsightSearchInput} from '@/runtime/graphql/inputs.types';
import {type InsightProduct} from '../requests.types';

export type MetricsInsightSearchDocument = TypedDocumentNode<
  {
    metrics_insightSearch: {
      insights_list: StockInsight[] | null;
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

export type StockInsight = {
  id: string;
  entity_id: string;
  insight_super_type: string | null;
  enriched_attributes: {
    brand: string | null;
    category: string | null;
    doh: number | null;
    orvanta_selling_price: number | null;
    product_id: string | null;
    recommended_stock: number | null;
    sku_id: string | null;
    stock: number | null;
    title: string | null;
    units_sale_of_product: number | null;
    vertical: string | null;
  } | null;
  insight_attributes: {
    impressions: number | null;
    listing_drr: number | null;
    potential_loss: number | null;
    ppv: number | null;
    units_7_days: number | null;
  } | null;
  product_attributes: InsightProduct | null;
};
