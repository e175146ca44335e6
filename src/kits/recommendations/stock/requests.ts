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
      recommended_stock
      sku_id
      stock
    }
    insight_attributes {
      listing_drr
      potential_loss
      units_7_days
    }
    product_attributes {
      ...InsightProduct
    }
  }
  ${INSIGHT_PRODUCT}
`;
