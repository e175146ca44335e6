import {pagedList} from '@/kits/pagedList';
import {inCohort, type InsightKind, insightPages} from '../insightKind';
import {PRICE_INSIGHTS} from './requests';
import {type PriceInsight} from './requests.types';

export const priceInsights: InsightKind<PriceInsight> = {
  type: 'price_recommendation',
  list: pagedList(PRICE_INSIGHTS, insightPages),
  getFilter: (tag, zorbel_tier) => ({
    viewId: 'pr.insight_zt_search_view_v3',
    searchFilters: {filter_by: inCohort(tag), group_by: [], order_by: []},
    zorbel_tier,
  }),
};
