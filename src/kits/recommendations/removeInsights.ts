import isEqual from 'fast-deep-equal';
import {COHORTS_LIST} from './cohorts';
import {lowerInsightsCount} from './insightCounts';
import {type InsightKind} from './insightKind';
import {getSellerTier} from './sellerTier';

/** Takes listings that were dealt with out of all lists, and lowers the counts of their cohorts. */
export function removeInsights(
  {type, list, elsewhere, getFilter}: InsightKind,
  entityIds: string[],
): void {
  const tier = getSellerTier();
  const hasLeft = ({entity_id}: {entity_id: string}) => entityIds.includes(entity_id);
  const cohorts = COHORTS_LIST.map(({filter_key: tag}) => ({tag, filter: getFilter(tag, tier)}));
  for (const {filter} of cohorts) {
    const sharing = cohorts.filter(other => isEqual(other.filter, filter));
    // Several cohorts can share a list; the first finds the rows, and counts for all of them.
    const removed = list.removeRows(filter, hasLeft);
    if (removed > 0) sharing.forEach(({tag}) => lowerInsightsCount(tag, type, removed));
  }
  elsewhere?.removeEverywhere(hasLeft);
}
