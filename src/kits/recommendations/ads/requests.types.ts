// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type InsightSearchInput, type InsightPaginationInput} from '@/runtime/graphql/inputs.types';

import {type InsightProduct} from '../requests.types';

export type MetricsInsightSearchQueryVariables = {
  viewId?: string | null | undefined;
  pagination?: InsightPaginationInput | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
  insightType?: string | null | undefined;
  documentName?: string | null | undefined;
};

export type MetricsInsightSearchQuery = {
  metrics_insightSearch: {
    total_insights: number | null;
    insights_list: Array<AdsInsight> | null;
  } | null;
};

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

export type MetricsInsightSearchDocument = TypedDocumentNode<
  MetricsInsightSearchQuery,
  MetricsInsightSearchQueryVariables
>;
