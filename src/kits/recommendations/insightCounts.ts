import {textMatch} from '@/kits/insightSearch';
import {useGQLQuery} from '@/runtime/graphql';
import {INSIGHT_COUNT} from './requests';

/** Here "ALL" is a cohort like the others. */
export const useInsightsCountQuery = (tag: string) =>
  useGQLQuery(INSIGHT_COUNT, {
    variables: {
      viewId: 'zt.insight_count_view',
      searchFilters: {filter_by: [textMatch('tags', tag)], group_by: [], order_by: []},
    },
  });
