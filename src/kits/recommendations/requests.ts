import {gql} from '@/runtime/graphql';
import {type MetricsInsightCountDocument} from './requests.types';

/** How many recommendations of each kind there are for some of the seller's products. */
export const INSIGHT_COUNT: MetricsInsightCountDocument = gql`
  query Metrics_insightCount($viewId: String, $searchFilters: InsightSearchInput) {
    metrics_insightCount(viewId: $viewId, searchFilters: $searchFilters) {
      ...InsightTypeCount
    }
  }
  fragment InsightTypeCount on InsightCount {
    insight_type
    insight_label
    count
  }
`;

/** What a recommendation shows of its product. */
export const INSIGHT_PRODUCT = gql`
  fragment InsightProduct on InsightProduct {
    entityViews {
      view {
        product_id
        clean_title
        image_url {
          dimension
          url
        }
      }
    }
  }
`;
