import {changeRow, ownWords, useAction} from '@/runtime/net';
import {confirm, showToast} from '@/ui/overlays';
import {offers} from '../list/requests';
import {leaveOffer} from './requests';
import {type Offer} from './requests.types';

const question = {
  title: 'Are you sure?',
  message:
    'Opting out of this promotion will remove all the discounts and offers from the related ' +
    'listings. Also you cannot opt in again to this promotion in future.  Are you sure you want ' +
    'to opt out?',
  cancel: 'CANCEL',
  confirm: 'OPT OUT',
};

const leave = (offer: Offer): Offer => ({...offer, participationStatus: 'OPTED_OUT'});

/** Asks, takes the seller's listings out of an offer and says how that went. Resolves whether they are. */
export function useOptOut(onConfirm?: () => void) {
  const {busy, run} = useAction(async (offerPgId: string): Promise<boolean> => {
    if (!(await confirm(question))) return false;
    onConfirm?.();
    const {error} = await leaveOffer(offerPgId);
    if (!error) changeRow(offers.concatenator, offerPgId, leave);
    showToast(error ? ownWords(error, 'Failed to Opt-Out') : 'Opted out successfully');
    return !error;
  });
  return {busy, optOut: run};
}
