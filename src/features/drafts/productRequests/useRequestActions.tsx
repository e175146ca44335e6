import {getOvLinkfromOSN} from '@/kits/listings';
import {openURL} from '@/runtime/links';
import {removeRow, serverWords} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {useCardActions} from '@/ui/lists';
import {ask, snackbar} from '@/ui/overlays';
import {deleteDraft, type ProductListType} from '../shared/requests';
import {DraftDeleteConfirmDrawer} from './DraftDeleteConfirmDrawer';
import {concatenator, type ProductRequest} from './requests';
import {targets, tracker} from './targets';

/** What a seller can do with the requests of one list. */
export function useRequestActions(requestType: ProductListType) {
  const [, {goToListings}] = useAppNavigator();
  const {run, stateOf} = useCardActions(key => {
    removeRow(concatenator, key);
    snackbar.show({text: 'Listing deleted successfully', variant: 'positive'});
  });

  const remove = async (key: string) => {
    await run(key, async () => {
      const {error} = await deleteDraft(key, requestType);
      if (error) {
        snackbar.show({
          text: serverWords(error, 'Something went wrong please try again'),
          error,
          duration: 'long',
          action: {title: 'RETRY', onPress: () => void remove(key)},
        });
      }
      return !error;
    });
  };
  return {
    stateOf,
    async askToDelete(data: ProductRequest) {
      const isSure = await ask<true>(answer => (
        <DraftDeleteConfirmDrawer data={data} onAnswer={answer} />
      ));
      if (!isSure) return;
      tracker.target(targets.CONFIRM_DELETE).click();
      await remove(data.key);
    },
    open({key, status, osn, brand, vertical, marketplace}: ProductRequest) {
      if (status === 'QC_PASSED') {
        if (osn) openURL(getOvLinkfromOSN(osn));
        return;
      }
      goToListings({
        screen: 'Draft',
        params: {
          id: key,
          mode: requestType === 'CREATE' ? 'EDIT' : 'EDIT_OSN',
          brand: brand ?? undefined,
          vertical: vertical ?? undefined,
          context: marketplace ?? undefined,
        },
      });
    },
  };
}
