import {openURL} from '@/runtime/links';
import {useAppNavigator} from '@/shell/navigation';
import {showToast, ToastType} from '@/ui/overlays';
import {targets, tracker} from './targets';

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

const {CONTROL_PANEL} = targets;

/** Tiles that lead to a part of the page, and what is reported of them. */
const jumps: Readonly<Record<string, {part: string; target?: string} | undefined>> = {
  variant: {part: 'VARIANTS', target: CONTROL_PANEL.VARIANTS},
  ratingWidget: {part: 'PERFORMANCE'},
  fulfilment: {part: 'FULFILMENT', target: CONTROL_PANEL.FULFILLMENT},
  sizeChart: {part: 'CATALOGUE', target: CONTROL_PANEL.SIZE_CHART_VIEW},
  buyerQuestion: {part: 'BUYERS_QUESTION', target: CONTROL_PANEL.BUYER_QUESTIONS},
};

/** What a press on a tile of the control panel does. */
export function usePanelActions(host: PanelHost) {
  const [, {goToListings}] = useAppNavigator();
  const {listingID, jumpTo} = host;
  const click = (target: string) => tracker.target(target).click();

  const actions: Record<string, (isEditable: boolean) => void> = {
    stockDisplay(isEditable) {
      click(CONTROL_PANEL.STOCK);
      if (isEditable) return host.goToEditStock();
      showToast(
        "Tallyo and OFS Inventory can't be edited from the App. We request you to use the Seller Dashbaord for this.",
        ToastType.LONG,
      );
      jumpTo('FULFILMENT');
    },
    listingPrice(isEditable) {
      click(isEditable ? CONTROL_PANEL.EDIT_PRICE : CONTROL_PANEL.VIEW_PRICE);
      if (isEditable) host.goToEditPrice();
      else jumpTo('PRICING');
    },
    minOQ() {
      click(CONTROL_PANEL.APPLY_MINOQ);
      host.goToEditPrice('minOQ');
    },
    status() {
      click(CONTROL_PANEL.ACCOUNT_STATUS_CHANGE);
      host.changeStatus();
    },
    orvantaStoreLink() {
      click(CONTROL_PANEL.ORVANTA_STORE);
      openURL(host.storeLink);
    },
    settlementCalculator() {
      click(CONTROL_PANEL.SETTLEMENT_CALCULATOR);
      goToListings({screen: 'SettlementCalculator', params: {listingID}});
    },
    surelane(isEditable) {
      click(CONTROL_PANEL.SURELANE_CHANGE);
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
