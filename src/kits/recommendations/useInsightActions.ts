import {removeRow} from '@/runtime/net';
import {useCardActions} from '@/ui/lists';

/** What sellers do to the cards of a list. Listings that were dealt with leave all of `lists`. */
export const useInsightActions = (...lists: {concatenator: Parameters<typeof removeRow>[0]}[]) =>
  useCardActions(id => lists.forEach(({concatenator}) => removeRow(concatenator, id)));
