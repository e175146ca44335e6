import {gql} from '@/runtime/graphql';
import {INSIGHT_PRODUCT} from '../requests';
import {type MetricsInsightSearchDocument} from './requests.types';

export const PRICE_INSIGHTS: MetricsInsightSearchDocument = gql`
  query Metrics_insightSearch(
    $viewId: String
    $searchFilters: InsightSearchInput
    $pagination: InsightPaginationInput
    $zorbel_tier: String
  ) {
    metrics_insightSearch(viewId: $viewId, searchFilters: $searchFilters, pagination: $pagination) {
      insights_list {
        ...PriceInsight
      }
    }
  }
  fragment PriceInsight on Insight {
    id
    entity_id
    insight_sub_type
    insight_super_type
    insight_super_type_label
    product_attributes {
      ...InsightProduct
    }
    average_settlement_calc_attributes(zorbel_tier: $zorbel_tier) {
      ...AverageSettlement
    }
    enriched_attributes {
      brand
      category
      orvanta_selling_price
      listing_id
      product_id
      sku_id
      stock
      mrp
      units_sale_of_product
    }
    insight_attributes {
      stock
      clicks
      recommended_osp
    }
    misc_attributes {
      surelane
      seller_tier
    }
    impact_attributes {
      incremental_wrr
      potentialImpact
    }
  }
  fragment AverageSettlement on InsightSettlement {
    settlement_value
    selling_price
    hierarchy_message
    zone_level_splits {
      fulfilment_type
      fulfilment_message
      local {
        ...ZoneSettlement
      }
      zonal {
        ...ZoneSettlement
      }
      national {
        ...ZoneSettlement
      }
    }
  }
  fragment ZoneSettlement on InsightZone {
    settlement_value
    split_percentage
  }
  ${INSIGHT_PRODUCT}
`;
