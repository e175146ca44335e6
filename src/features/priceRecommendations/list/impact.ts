import dayjs from 'dayjs';
import {textMatch} from '@/kits/insightSearch';
import {type ReplyOf} from '@/runtime/graphql';
import {getInsightSuperTypeFilter} from '../shared/insightFilters';
import {type GET_INSIGHT_IMPACT} from './requests';

const day = 'YYYYMMDD';

/** The whole week, Sunday to Sunday, that began two weeks before the present one. */
export function getUpdatedAtLWFilter() {
  const then = dayjs().subtract(2, 'week');
  return {
    filter_type: 'RANGE_MATCH',
    field_name: 'updated_at',
    from: then.startOf('week').format(day),
    to: then.endOf('week').add(1, 'day').format(day),
  };
}

const totals = {
  'seller-ids': {field_name: 'seller_id', group_type: 'COUNT'},
  units_before_adoption: {field_name: 'units_before_adoption', group_type: 'SUM'},
  units_after_adoption: {field_name: 'units_after_adoption', group_type: 'SUM'},
};

/** What `GET_INSIGHT_IMPACT` is asked with for a pricing strategy. */
export const getInsightImpactView = (strategy: string) => ({
  viewId: 'pr.insight_history_attribute_view',
  insightType: 'price_reco_insight_history',
  searchFilters: {
    filter_by: [
      ...getInsightSuperTypeFilter(strategy),
      getUpdatedAtLWFilter(),
      textMatch('status', 'UPDATED_SUCCESSFULLY'),
    ],
    group_by: Object.entries(totals).map(([grouping_name, group]) => ({grouping_name, ...group})),
    order_by: [],
  },
  pagination: {page_number: 0, page_size: 0},
});

/** How many sellers followed such recommendations, and by how many percent they sold more. */
export function parseInsightImpactResponse({
  metrics_insightSearch,
}: ReplyOf<typeof GET_INSIGHT_IMPACT>) {
  const valueOf = (name: keyof typeof totals) =>
    metrics_insightSearch?.aggregations?.find(({aggregation_name}) => aggregation_name === name)
      ?.value ?? 0;
  const before = valueOf('units_before_adoption');
  const growth = before > 0 ? valueOf('units_after_adoption') / before - 1 : 0;
  return {sellerCount: valueOf('seller-ids'), growthPercentage: Math.round(growth * 100)};
}
