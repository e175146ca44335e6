import {createContext, useContext} from 'react';
import {openURL} from '@/runtime/links';
import {snackbar} from '@/ui/overlays';

/** Around what a widget's sheet holds. */
export const CloseSheet = createContext(() => {});

interface Row {
  ctaLink?: string | null;
  /** Why there is nothing to open. */
  unavailabilityMessage?: string | null;
}

/** Leads where a tapped row leads. A sheet closes before: it would lie over the new screen. */
export function useRowTap() {
  const closeSheet = useContext(CloseSheet);
  return ({ctaLink, unavailabilityMessage}: Row) => {
    if (ctaLink) {
      closeSheet();
      openURL(ctaLink);
    } else if (unavailabilityMessage) {
      snackbar.show({text: unavailabilityMessage, disableEllipsis: true});
    }
  };
}
