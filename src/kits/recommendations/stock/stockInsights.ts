import {pagedList} from '@/kits/pagedList';
import {inCohort, type InsightKind, insightPages} from '../insightKind';
import {STOCK_INSIGHTS} from './requests';
import {type StockInsight} from './requests.types';

const insightType = 'inventory_recommendation';

/** What costs the seller most comes first. */
export const stockInsights: InsightKind<StockInsight> = {
  list: pagedList(STOCK_INSIGHTS, insightPages(insightType)),
  getVariables: tag => ({
    viewId: 'ir.insight_zt_search_view',
    insightType,
    documentName: insightType,
    searchFilters: {
      filter_by: inCohort(tag),
      group_by: [],
      order_by: [{field_name: 'potential_loss', order: 'desc'}],
    },
  }),
};
