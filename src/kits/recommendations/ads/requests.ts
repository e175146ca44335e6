import {gql} from '@/runtime/graphql';
import {INSIGHT_PRODUCT} from '../requests';
import {type MetricsInsightSearchDocument} from './requests.types';

export const ADS_INSIGHTS: MetricsInsightSearchDocument = gql`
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
        ...AdsInsight
      }
      total_insights
    }
  }
  fragment AdsInsight on Insight {
    id
    entity_id
    enriched_attributes {
      category
      orvanta_selling_price
      stock
      units_sale_of_product
      sku_id
    }
    insight_attributes {
      ppv
    }
    product_attributes {
      ...InsightProduct
    }
  }
  ${INSIGHT_PRODUCT}
`;
