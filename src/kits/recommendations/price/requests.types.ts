// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightPaginationInput, type InsightSearchInput} from '@/runtime/graphql/inputs.types';
import {type InsightProduct} from '../requests.types';

export type PriceAdvice = {
  id: string;
  entity_id: string;
  insight_sub_type: string | null;
  insight_super_type: string | null;
  insight_super_type_label: string | null;
  product_attributes: InsightProduct | null;
  enriched_attributes: {
    brand: string | null;
    category: string | null;
    orvanta_selling_price: number | null;
    listing_id: string | null;
    product_id: string | null;
    sku_id: string | null;
    stock: number | null;
    mrp: number | null;
  } | null;
  insight_attributes: {clicks: number | null; recommended_osp: number | null} | null;
  misc_attributes: {surelane: boolean | null; seller_tier: string | null} | null;
  average_settlement_calc_attributes: AverageSettlement | null;
  impact_attributes: {incremental_wrr: number | null; potentialImpact: number | null} | null;
};

export type AverageSettlement = {
  settlement_value: number | null;
  selling_price: number | null;
  hierarchy_message: string | null;
  zone_level_splits: Array<{
    fulfilment_type: string | null;
    fulfilment_message: string | null;
    order_share: number | null;
    local: ZoneSettlement | null;
    zonal: ZoneSettlement | null;
    national: ZoneSettlement | null;
  }> | null;
};

export type ZoneSettlement = {settlement_value: number | null; split_percentage: number | null};

export type MetricsInsightSearchDocument = TypedDocumentNode<
  {metrics_insightSearch: {insights_list: PriceInsight[] | null} | null},
  {
    viewId?: string | null;
    searchFilters?: InsightSearchInput | null;
    pagination?: InsightPaginationInput | null;
    zorbel_tier?: string | null;
  }
>;

export type PriceInsight = PriceAdvice & {
  enriched_attributes: {units_sale_of_product: number | null} | null;
  insight_attributes: {stock: number | null} | null;
};

export type GetInsightListDocument = TypedDocumentNode<
  {metrics_insightSearch: {insights_list: FoundPriceInsight[] | null} | null},
  {
    viewId?: string | null;
    searchFilters?: InsightSearchInput | null;
    pagination?: InsightPaginationInput | null;
    zorbel_tier?: string | null;
  }
>;

export type FoundPriceInsight = PriceAdvice & {
  enriched_attributes: {service_profile: string | null; vertical: string | null} | null;
  insight_attributes: {
    value_tags: string[] | null;
    group_id: string | null;
    reco_osp_to: string | null;
    reco_osp_from: string | null;
  } | null;
  misc_attributes: {
    packages: Array<{
      weight: number | null;
      dimensions: {breadth: number | null; height: number | null; length: number | null} | null;
    }> | null;
    local_shipping_fee: number | null;
    zonal_shipping_fee: number | null;
    national_shipping_fee: number | null;
    hsn: string | null;
    dropship: boolean | null;
  } | null;
};
