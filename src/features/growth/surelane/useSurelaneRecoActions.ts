import {useGQLMutation} from '@/runtime/graphql';
import {type CardActions} from '@/ui/lists';
import {snackbar} from '@/ui/overlays';
import {UPDATE_SURELANE} from './requests';

type SurelaneAction = 'OPTIN' | 'OPTOUT';

const getSurelaneUpdateVariables = (listingId: string, action: SurelaneAction) => ({
  searchFilters: {internal_state: 'ACTIVE', listing_tier: 'eligible'},
  listingIds: [listingId],
  action,
  count: 1,
});

const refusals: Record<SurelaneAction, string> = {
  OPTIN: 'Failed to add to Surelane',
  OPTOUT: 'Failed to remove from Surelane',
};

/** Puts a listing into the Surelane programme, and out of it again. Either way the seller hears how it ended. */
export function useSurelaneRecoActions(onAdded: () => void) {
  const [, {submit}] = useGQLMutation(UPDATE_SURELANE);

  /** Whether the server has done it. */
  const send = async (listingId: string, action: SurelaneAction, retry: () => void) => {
    const variables = getSurelaneUpdateVariables(listingId, action);
    const {data, error} = await submit({variables});
    if (data?.metrics_updateSurelane?.success) return true;
    snackbar.show({
      text: error ? error.message || 'Something went wrong' : refusals[action],
      variant: 'negative',
      duration: 'medium',
      action: error ? {title: 'RETRY', onPress: retry} : undefined,
    });
    return false;
  };

  const optOut = async (listingId: string) => {
    if (await send(listingId, 'OPTOUT', () => void optOut(listingId))) {
      snackbar.show({text: 'Listing removed from Surelane'});
    }
  };

  const optIn = (listingId: string, actions: CardActions): Promise<void> =>
    actions.run(listingId, async () => {
      const retry = () => void optIn(listingId, actions);
      if (!(await send(listingId, 'OPTIN', retry))) return false;
      onAdded();
      snackbar.show({
        text: 'Listing added to Surelane',
        variant: 'positive',
        action: {title: 'UNDO', onPress: () => void optOut(listingId)},
      });
      return true;
    });
  return {optIn};
}
