import {gql} from '@/runtime/graphql';
import {INSIGHT_PRODUCT} from '../requests';
import {type MetricsInsightSearchDocument} from './requests.types';

export const STOCK_INSIGHTS: MetricsInsightSearchDocument = gql`
  query Metrics_insightSearch(
    $viewId: String
    $pagination: InsightPaginationInput
    $searchFilters: InsightSearchInput
    $insightType: String
    $documentName: String
  ) {
    metrics_insightSearch(
      viewId: $viewId
      pagination: $pagination
      searchFilters: $searchFilters
      insightType: $insightType
      documentName: $documentName
    ) {
      insights_list {
        ...StockInsight
      }
      total_insights
    }
  }
  fragment StockInsight on Insight {
    id
    entity_id
    insight_super_type
    enriched_attributes {
      brand
      category
      doh
      orvanta_selling_price
      product_id
      recommended_stock
      sku_id
      stock
      title
      units_sale_of_product
      vertical
    }
    insight_attributes {
      impressions
      listing_drr
      potential_loss
      ppv
      units_7_days
    }
    product_attributes {
      ...InsightProduct
    }
  }
  ${INSIGHT_PRODUCT}
`;
