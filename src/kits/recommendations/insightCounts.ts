import {textMatch} from '@/kits/insightSearch';
import {useGQLQuery} from '@/runtime/graphql';
import {INSIGHT_COUNT} from './requests';

/** Here "ALL" is a cohort like the others. */
const variablesFor = (tag: string) => ({
  viewId: 'zt.insight_count_view',
  searchFilters: {filter_by: [textMatch('tags', tag)], group_by: [], order_by: []},
});

export const useInsightsCountQuery = (tag: string) =>
  useGQLQuery(INSIGHT_COUNT, {variables: variablesFor(tag)});
