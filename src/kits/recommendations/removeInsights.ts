import isEqual from 'fast-deep-equal';
import {getSellerData} from '@/runtime/stores';
import {COHORTS_LIST} from './cohorts';
import {lowerInsightsCount} from './insightCounts';
import {type InsightKind} from './insightKind';

export const getTier = () => getSellerData()?.zorbel_tier_v2?.tier ?? '';

/** Takes listings that were dealt with out of the lists of all cohorts, and lowers their counts. */
export function removeInsights({type, list, getFilter}: InsightKind, entityIds: string[]): void {
  const tier = getTier();
  const cohorts = COHORTS_LIST.map(({filter_key: tag}) => ({tag, filter: getFilter(tag, tier)}));
  for (const {filter} of cohorts) {
    const sharing = cohorts.filter(other => isEqual(other.filter, filter));
    // Several cohorts can share a list; the first finds the rows, and counts for all of them.
    const removed = list.removeRows(filter, ({entity_id}) => entityIds.includes(entity_id));
    if (removed > 0) sharing.forEach(({tag}) => lowerInsightsCount(tag, type, removed));
  }
}
