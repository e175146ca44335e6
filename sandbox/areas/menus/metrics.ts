import dayjs from 'dayjs';
import {type Area, type SellerCall} from '../../area';
import {SHOWN_FOR_A_SALE, soldBetween, sumOf, VISITS_FOR_A_SALE} from '../../shop/sales';

interface Search {
  view_name: string;
  filters: {range_from: string; range_to: string};
}

const views: Record<string, (total: {units: number; amount: number}) => object> = {
  sell_more_aggregated_view: ({units, amount}) => ({
    __typename: 'SellMoreAggregatedView',
    gross_units: units,
    gross_amount: amount,
  }),
  conversion_based_aggregated_view: ({units}) => ({
    __typename: 'ConversionBasedAggregatedView',
    sales: units,
    ppv: units * VISITS_FOR_A_SALE,
    impression: units * SHOWN_FOR_A_SALE,
  }),
};

/** Totals of the shop over any days of the last year. */
export const metrics: Area = {
  rootFields: {
    metrics_mazzorMinMaxDates: () => ({
      time_min: dayjs().subtract(1, 'year').format(),
      time_max: dayjs().startOf('day').format(),
    }),

    metrics_mazzorSearch(
      {mazzor_payload: {view_name, filters}}: {mazzor_payload: Search},
      {shop}: SellerCall,
    ) {
      const {range_from: start_date, range_to: end_date} = filters;
      const sold = soldBetween(shop, dayjs(start_date), dayjs(end_date).endOf('day'));
      return {data: [views[view_name](sumOf(sold))], date_range: {start_date, end_date}};
    },
  },
  schema: /* GraphQL */ `
    extend type Query {
      metrics_mazzorMinMaxDates(min_max_args: MazzorMinMaxInputs): MenuTimes
      metrics_mazzorSearch(mazzor_payload: MazzorSearchArgs): MenuTotals
    }
    input MazzorMinMaxInputs {
      view_name: String!
      interval: String!
    }
    type MenuTimes {
      time_min: String
      time_max: String
    }
    input MazzorSearchArgs {
      view_name: String!
      metrics: [MazzorMetric!]!
      derived_metrics: [MazzorDerivedMetric!]
      sort: [String]
      aggregate_by: String
      interval: String!
      pagination: MazzorPage
      pivot: [String]
      filters: MazzorFilter!
    }
    input MazzorMetric {
      metric_name: String!
      metric_field: String!
      metric_type: String!
    }
    input MazzorDerivedMetric {
      metric_name: String
      metric_field: String
      operator: String
      value: Float
      derived_metrics: [MazzorDerivedMetric!]
    }
    input MazzorPage {
      page_number: Int
      page_size: Int
    }
    input MazzorFilter {
      field_name: String!
      filter_type: String!
      range_from: String!
      range_to: String!
    }
    type MenuTotals {
      data: [MazzorView!]
      date_range: MenuDays
      has_exceptional_context: Boolean
      interval: String
      pivot: [String!]
      seller_id: String
    }
    type MenuDays {
      start_date: String
      end_date: String
    }
    interface MazzorView {
      derived_metrics: [MenuFigure!]
      timestamp: String
    }
    type MenuFigure {
      name: String
      value: Float
    }
    type SellMoreAggregatedView implements MazzorView {
      derived_metrics: [MenuFigure!]
      timestamp: String
      gross_units: Int
      gross_amount: Float
      seller_id: String
    }
    type ConversionBasedAggregatedView implements MazzorView {
      derived_metrics: [MenuFigure!]
      timestamp: String
      sales: Int
      ppv: Int
      impression: Int
      seller_id: String
    }
  `,
};
