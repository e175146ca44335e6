import {pagedList} from '@/kits/pagedList';
import {inCohort, type InsightKind, insightPages} from '../insightKind';
import {GET_INSIGHT_LIST, PRICE_INSIGHTS} from './requests';
import {type PriceInsight} from './requests.types';

/** The lists of the screens about prices, which search them in ways of their own. */
export const priceSearch = pagedList(GET_INSIGHT_LIST, insightPages('price_recommendation'));

export const priceInsights: InsightKind<PriceInsight> = {
  list: pagedList(PRICE_INSIGHTS, insightPages('price_recommendation')),
  getVariables: (tag, zorbel_tier) => ({
    viewId: 'pr.insight_zt_search_view_v3',
    searchFilters: {filter_by: inCohort(tag), group_by: [], order_by: []},
    zorbel_tier,
  }),
};
