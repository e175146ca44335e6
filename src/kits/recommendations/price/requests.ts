import {gql} from '@/runtime/graphql';
import {INSIGHT_PRODUCT} from '../requests';
import {type GetInsightListDocument, type MetricsInsightSearchDocument} from './requests.types';

/** What every list says of a recommended price. */
const PRICE_ADVICE = gql`
  fragment PriceAdvice on Insight {
    id
    entity_id
    insight_sub_type
    insight_super_type
    insight_super_type_label
    product_attributes {
      ...InsightProduct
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
    }
    insight_attributes {
      clicks
      recommended_osp
    }
    misc_attributes {
      surelane
      seller_tier
    }
    average_settlement_calc_attributes(zorbel_tier: $zorbel_tier) {
      ...AverageSettlement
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
      order_share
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

/** As the growth centre and the listings show them, by cohort. */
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
    ...PriceAdvice
    enriched_attributes {
      units_sale_of_product
    }
    insight_attributes {
      stock
    }
  }
  ${PRICE_ADVICE}
`;

/** As the screens about prices search them, with what another price is calculated from. */
export const GET_INSIGHT_LIST: GetInsightListDocument = gql`
  query GetInsightList(
    $viewId: String
    $searchFilters: InsightSearchInput
    $pagination: InsightPaginationInput
    $zorbel_tier: String
  ) {
    metrics_insightSearch(viewId: $viewId, searchFilters: $searchFilters, pagination: $pagination) {
      insights_list {
        ...FoundPriceInsight
      }
    }
  }
  fragment FoundPriceInsight on Insight {
    ...PriceAdvice
    enriched_attributes {
      service_profile
      vertical
    }
    insight_attributes {
      value_tags
      group_id
      reco_osp_to
      reco_osp_from
    }
    misc_attributes {
      packages {
        weight
        dimensions {
          breadth
          height
          length
        }
      }
      local_shipping_fee
      zonal_shipping_fee
      national_shipping_fee
      hsn
      dropship
    }
  }
  ${PRICE_ADVICE}
`;
