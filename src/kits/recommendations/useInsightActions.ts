import {removeRow} from '@/runtime/net';
import {unsavedWork} from '@/runtime/stores';
import {useCardActions} from '@/ui/lists';

/** Why a seller doesn't want what is recommended for a listing is kept under it. */
export const reasonFor = (listingId: string) => `ignored recommendation/${listingId}`;

/** What sellers do to the cards of a list. Listings that were dealt with leave all of `lists`. */
export const useInsightActions = (...lists: {concatenator: Parameters<typeof removeRow>[0]}[]) =>
  useCardActions(id => {
    lists.forEach(({concatenator}) => removeRow(concatenator, id));
    unsavedWork.forget(reasonFor(id));
  });
