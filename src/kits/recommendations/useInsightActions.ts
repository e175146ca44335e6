import {removeRow} from '@/runtime/net';
import {unsavedWork} from '@/runtime/stores';
import {useCardActions} from '@/ui/lists';
import {dealtWith} from './dealtWith';
import {countOneLess} from './insightCounts';
import {type InsightType} from './insightKind';

/** Why a seller doesn't want what is recommended for a listing is kept under it. */
export const reasonFor = (listingId: string) => `ignored recommendation/${listingId}`;

/**
 * What sellers do to the cards of a list. Listings that were dealt with leave all of `lists`, and are no longer
 * counted in the cohort that the cards stand in, if any.
 */
export const useInsightActions = (
  type: InsightType,
  tag: string | undefined,
  ...lists: {concatenator: Parameters<typeof removeRow>[0]}[]
) =>
  useCardActions(id => {
    dealtWith(type).add(id);
    lists.forEach(({concatenator}) => removeRow(concatenator, id));
    if (tag) countOneLess(tag, type);
    unsavedWork.forget(reasonFor(id));
  });
