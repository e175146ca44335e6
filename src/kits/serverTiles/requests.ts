import {gql} from '@/runtime/graphql';
import {
  type GetSelectionRecommendationsDocument,
  type GetTop3QualityReturnRecommendationsDocument,
  type LqsGetSellerMetricsDocument,
  type MazzorMetricsSearchDocument,
  type MazzorMinMaxDatesQueryDocument,
  type SelectionGetGmvLossDocument,
  type SelectionGetSelectionInsightTopVerticalsDocument,
} from './requests.types';

export const GET_TOP_VERTICALS: SelectionGetSelectionInsightTopVerticalsDocument = gql`
  query Selection_getSelectionInsightTopVerticals {
    selection_getSelectionInsightTopVerticals(body: {}) {
      insights {
        insight_type
        top_verticals
      }
    }
  }
`;

export const GET_SELECTION_RECOMMENDATIONS: GetSelectionRecommendationsDocument = gql`
  query GetSelectionRecommendations(
    $filters: [SelectionFilterInput!]!
    $sort: SelectionSortInput!
    $pageNumber: Int!
    $pageSize: Int!
  ) {
    getSelectionRecommendations(
      filters: $filters
      sort: $sort
      pageNumber: $pageNumber
      pageSize: $pageSize
    ) {
      mapped_osn
      firstImageUrl
    }
  }
`;

export const GET_SELLER_METRICS: LqsGetSellerMetricsDocument = gql`
  query Lqs_getSellerMetrics {
    sellerMetrics {
      seller_id
      is_ru_used
      seller_score
      top_categories
      display_name
      rating_level
      last_update
      next_update
    }
  }
`;

export const GET_GMV_LOSS: SelectionGetGmvLossDocument = gql`
  query Selection_getGmvLoss {
    getGmvLoss {
      aggregations {
        buckets {
          value
          aggregation_count
        }
      }
    }
  }
`;

export const GET_QUALITY_INSIGHTS_IMAGES: GetTop3QualityReturnRecommendationsDocument = gql`
  query GetTop3QualityReturnRecommendations {
    getQualityReturnRecommendations(pageNumber: 0, pageSize: 3) {
      firstImageUrl
    }
  }
`;

/** Up to when a view of the metrics service has figures. */
export const GET_LAST_TIME: MazzorMinMaxDatesQueryDocument = gql`
  query MazzorMinMaxDatesQuery($args: MazzorMinMaxInputs) {
    metrics_mazzorMinMaxDates(min_max_args: $args) {
      time_max
      time_min
    }
  }
`;

/**
 * One total of two weeks: the view that is searched decides which. Neither is asked for its `seller_id`:
 * a server where the two are of different types refuses a document with both.
 */
export const GET_TOTALS: MazzorMetricsSearchDocument = gql`
  query MazzorMetricsSearch($current: MazzorSearchArgs, $prev: MazzorSearchArgs) {
    current: metrics_mazzorSearch(mazzor_payload: $current) {
      ...WeekTotal
    }
    prev: metrics_mazzorSearch(mazzor_payload: $prev) {
      ...WeekTotal
    }
  }
  fragment WeekTotal on MenuTotals {
    data {
      ... on SellMoreAggregatedView {
        gross_units
        gross_amount
      }
      ... on ConversionBasedAggregatedView {
        sales
        ppv
        impression
      }
      derived_metrics {
        name
        value
      }
      timestamp
    }
    date_range {
      start_date
      end_date
    }
    has_exceptional_context
    interval
    pivot
    seller_id
  }
`;
