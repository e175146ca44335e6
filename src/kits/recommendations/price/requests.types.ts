// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type InsightProduct} from '../requests.types';

export type InsightSearchInput = {
  filter_by?: Array<InsightFilterInput> | null | undefined;
  group_by?: Array<InsightGroup> | null | undefined;
  order_by?: Array<InsightOrder> | null | undefined;
};

export type InsightFilterInput = {
  filter_type: string;
  field_name: string;
  values?: Array<string> | null | undefined;
  from?: number | null | undefined;
  to?: number | null | undefined;
};

export type InsightGroup = {
  grouping_name: string;
  field_name: string;
  sort_order: string;
};

export type InsightOrder = {
  field_name: string;
  order: string;
};

export type InsightPaginationInput = {
  page_number: number;
  page_size: number;
};

export type MetricsInsightSearchQueryVariables = {
  viewId?: string | null | undefined;
  searchFilters?: InsightSearchInput | null | undefined;
  pagination?: InsightPaginationInput | null | undefined;
  zorbel_tier?: string | null | undefined;
};

export type MetricsInsightSearchQuery = {
  metrics_insightSearch: {insights_list: Array<PriceInsight> | null} | null;
};

export type PriceInsight = {
  id: string;
  entity_id: string;
  insight_sub_type: string | null;
  insight_super_type: string | null;
  insight_super_type_label: string | null;
  product_attributes: InsightProduct | null;
  average_settlement_calc_attributes: AverageSettlement | null;
  enriched_attributes: {
    brand: string | null;
    category: string | null;
    orvanta_selling_price: number | null;
    listing_id: string | null;
    product_id: string | null;
    sku_id: string | null;
    stock: number | null;
    mrp: number | null;
    units_sale_of_product: number | null;
  } | null;
  insight_attributes: {
    stock: number | null;
    clicks: number | null;
    recommended_osp: number | null;
  } | null;
  misc_attributes: {surelane: boolean | null; seller_tier: string | null} | null;
  impact_attributes: {incremental_wrr: number | null; potentialImpact: number | null} | null;
};

export type AverageSettlement = {
  settlement_value: number | null;
  selling_price: number | null;
  hierarchy_message: string | null;
  zone_level_splits: Array<{
    fulfilment_type: string | null;
    fulfilment_message: string | null;
    local: ZoneSettlement | null;
    zonal: ZoneSettlement | null;
    national: ZoneSettlement | null;
  }> | null;
};

export type ZoneSettlement = {settlement_value: number | null; split_percentage: number | null};

export type MetricsInsightSearchDocument = TypedDocumentNode<
  MetricsInsightSearchQuery,
  MetricsInsightSearchQueryVariables
>;
