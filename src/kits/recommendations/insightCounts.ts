import {textMatch} from '@/kits/insightSearch';
import {cache, useGQLQuery} from '@/runtime/graphql';
import {type InsightType} from './insightKind';
import {INSIGHT_COUNT} from './requests';

/** Here "ALL" is a cohort like the others. */
const variablesFor = (tag: string) => ({
  viewId: 'zt.insight_count_view',
  searchFilters: {filter_by: [textMatch('tags', tag)], group_by: [], order_by: []},
});

export const useInsightsCountQuery = (tag: string) =>
  useGQLQuery(INSIGHT_COUNT, {variables: variablesFor(tag)});

/** Counts that were never loaded are asked for when they are first shown. */
export function lowerInsightsCount(tag: string, type: InsightType, by: number): void {
  cache.updateQuery({query: INSIGHT_COUNT, variables: variablesFor(tag)}, reply =>
    reply?.metrics_insightCount
      ? {
          metrics_insightCount: reply.metrics_insightCount.map(entry =>
            entry.insight_type === type ? {...entry, count: Math.max(0, entry.count - by)} : entry,
          ),
        }
      : undefined,
  );
}
