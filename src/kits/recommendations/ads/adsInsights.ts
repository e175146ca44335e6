import {textMatch} from '@/kits/insightSearch';
import {pagedList} from '@/kits/pagedList';
import {inCohort, type InsightKind, insightPages} from '../insightKind';
import {ADS_INSIGHTS} from './requests';
import {type AdsInsight} from './requests.types';

const insightType = 'conversion_recommendation';

/** Products that would sell more if they were advertised. */
export const adsInsights: InsightKind<AdsInsight> = {
  list: pagedList(ADS_INSIGHTS, insightPages('pla_recommendation')),
  getVariables: tag => ({
    viewId: 'cr.insight_zt_search_view',
    insightType,
    documentName: insightType,
    searchFilters: {
      filter_by: [textMatch('insight_sub_type', 'increase_pla'), ...inCohort(tag)],
      group_by: [],
      order_by: [],
    },
  }),
};
