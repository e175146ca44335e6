import {textMatch} from '@/kits/insightSearch';
import {cache, useGQLQuery} from '@/runtime/graphql';
import {type InsightType} from './insightKind';
import {INSIGHT_COUNT} from './requests';

/** Here "ALL" is a cohort like the others. */
const countedIn = (tag: string) => ({
  viewId: 'zt.insight_count_view',
  searchFilters: {filter_by: [textMatch('tags', tag)], group_by: [], order_by: []},
});

export const useInsightsCountQuery = (tag: string) =>
  useGQLQuery(INSIGHT_COUNT, {variables: countedIn(tag)});

/** For a card that has left: the server's new counts may come much later. */
export const countOneLess = (tag: string, type: InsightType) =>
  cache.updateQuery({query: INSIGHT_COUNT, variables: countedIn(tag)}, known => {
    const counts = known?.metrics_insightCount;
    return (
      counts && {
        metrics_insightCount: counts.map(entry =>
          entry.insight_type === type ? {...entry, count: entry.count - 1} : entry,
        ),
      }
    );
  });
