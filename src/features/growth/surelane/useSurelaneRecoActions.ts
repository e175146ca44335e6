import {useProgramme} from '@/kits/listings';
import {dealtWith, surelaneInsights, useInsightActions} from '@/kits/recommendations';
import {serverWords} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {updateSurelane} from './requests';

type SurelaneAction = 'OPTIN' | 'OPTOUT';

const refusals: Record<SurelaneAction, string> = {
  OPTIN: 'Failed to add to',
  OPTOUT: 'Failed to remove from',
};

/** Puts a listing into the badge programme, and out of it again. Either way the seller hears how it ended. */
export function useSurelaneRecoActions(tag: string, onAdded: () => void) {
  const programme = useProgramme();
  const cards = useInsightActions('surelane_recommendation', tag, surelaneInsights.list);

  /** Whether the server has done it. */
  const send = async (listingId: string, action: SurelaneAction, retry: () => void) => {
    const {data, error} = await updateSurelane(listingId, action);
    if (data?.metrics_updateSurelane?.success) return true;
    snackbar.show({
      text: error ? serverWords(error, 'Something went wrong') : `${refusals[action]} ${programme}`,
      error,
      duration: 'medium',
      action: error ? {title: 'RETRY', onPress: retry} : undefined,
    });
    return false;
  };

  const optOut = async (listingId: string) => {
    if (await send(listingId, 'OPTOUT', () => void optOut(listingId))) {
      dealtWith('surelane_recommendation').delete(listingId);
      snackbar.show({text: `Listing removed from ${programme}`});
    }
  };

  const optIn = (listingId: string): Promise<void> =>
    cards.run(listingId, async () => {
      const retry = () => void optIn(listingId);
      if (!(await send(listingId, 'OPTIN', retry))) return false;
      onAdded();
      snackbar.show({
        text: `Listing added to ${programme}`,
        variant: 'positive',
        action: {title: 'UNDO', onPress: () => void optOut(listingId)},
      });
      return true;
    });
  return {programme, cards, optIn};
}
