import {openURL} from '@/runtime/links';
import {useAppNavigator} from '@/shell/navigation';
import {showToast, ToastType} from '@/ui/overlays';
import {tracker} from './targets';

interface PanelHost {
  listingID: string;
  isInProgramme: boolean;
  /** Where buyers see the listing. */
  storeLink: string;
  jumpTo: (cardKey: string) => void;
  goToEditStock: () => void;
  goToEditPrice: (field?: string) => void;
  changeStatus: () => void;
  joinProgramme: () => void;
}

/** Tiles that lead to a part of the page, and what is reported of them. */
const jumps: Readonly<Record<string, {part: string; target?: string} | undefined>> = {
  variant: {part: 'VARIANTS', target: 'Variants'},
  ratingWidget: {part: 'PERFORMANCE'},
  fulfilment: {part: 'FULFILMENT', target: 'Fulfillment'},
  sizeChart: {part: 'CATALOGUE', target: 'Size Chart_View'},
  buyerQuestion: {part: 'BUYERS_QUESTION', target: 'Buyer Questions'},
};

/** What a press on a tile of the control panel does. */
export function usePanelActions(host: PanelHost) {
  const [, {goToListings}] = useAppNavigator();
  const {listingID, jumpTo} = host;
  const click = (target: string) => tracker.target(`Control_Panel_${target}`).click();

  const actions: Record<string, (isEditable: boolean) => void> = {
    stockDisplay(isEditable) {
      click('Stock');
      if (isEditable) return host.goToEditStock();
      showToast(
        "Tallyo and OFS Inventory can't be edited from the App. We request you to use the Seller Dashbaord for this.",
        ToastType.LONG,
      );
      jumpTo('FULFILMENT');
    },
    listingPrice(isEditable) {
      click(isEditable ? 'Edit Price' : 'View Price');
      if (isEditable) host.goToEditPrice();
      else jumpTo('PRICING');
    },
    minOQ() {
      click('Apply Minoq');
      host.goToEditPrice('minOQ');
    },
    status() {
      click('Account Status_Change');
      host.changeStatus();
    },
    orvantaStoreLink() {
      click('Orvanta Store');
      openURL(host.storeLink);
    },
    settlementCalculator() {
      click('Settlement Calculator');
      goToListings({screen: 'SettlementCalculator', params: {listingID}});
    },
    surelane(isEditable) {
      click('Surelane_Change');
      if (isEditable && !host.isInProgramme) host.joinProgramme();
      else jumpTo('PERFORMANCE');
    },
  };

  return (key: string, isEditable = true) => {
    const jump = jumps[key];
    if (!jump) return actions[key]?.(isEditable);
    if (jump.target) click(jump.target);
    jumpTo(jump.part);
  };
}
