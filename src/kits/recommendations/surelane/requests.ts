import {gql} from '@/runtime/graphql';
import {INSIGHT_PRODUCT} from '../requests';
import {type MetricsInsightSearchDocument} from './requests.types';

export const SURELANE_INSIGHTS: MetricsInsightSearchDocument = gql`
  query Metrics_insightSearch($viewId: String, $pagination: InsightPaginationInput) {
    metrics_insightSearch(viewId: $viewId, pagination: $pagination) {
      insights_list {
        ...SurelaneInsight
      }
      total_insights
    }
  }
  fragment SurelaneInsight on Insight {
    id
    entity_id
    insight_attributes {
      sku_id
      orvanta_selling_price
      stock
    }
    product_attributes {
      ...InsightProduct
    }
  }
  ${INSIGHT_PRODUCT}
`;
