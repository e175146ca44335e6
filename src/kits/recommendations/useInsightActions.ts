import {useCardActions} from '@/ui/lists';
import {type InsightKind} from './insightKind';

/** What sellers do to the cards of a list. Listings that were dealt with leave all lists that are held. */
export const useInsightActions = ({list, elsewhere}: InsightKind) =>
  useCardActions(ids => {
    const hasLeft = ({entity_id}: {entity_id: string}) => ids.includes(entity_id);
    list.removeRows(hasLeft);
    elsewhere?.removeRows(hasLeft);
  });
