import {pagedList} from '@/kits/pagedList';
import {type InsightKind, insightPages} from '../insightKind';
import {SURELANE_INSIGHTS} from './requests';
import {type SurelaneInsight} from './requests.types';

/** Products that could have the badge. There is one list for all cohorts. */
export const surelaneInsights: InsightKind<SurelaneInsight> = {
  list: pagedList(SURELANE_INSIGHTS, insightPages('surelane_recommendation')),
  getVariables: () => ({viewId: 'sl.insight_search_view'}),
};
