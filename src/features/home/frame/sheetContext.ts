import {createContext, useContext} from 'react';
import {openURL} from '@/runtime/links';
import {type SnackbarData, useHelperViews} from '@/ui/overlays';

interface Sheet {
  close: () => void;
  /** Shows a message over the sheet, which would cover the app's own. */
  show: (message: SnackbarData) => void;
}

/** Around what a widget's sheet holds. */
export const SheetContext = createContext<Sheet | null>(null);

/** What a row does when it is tapped, on the dashboard as in a sheet. */
export function useRowActions() {
  const sheet = useContext(SheetContext);
  const {snackbar} = useHelperViews();
  return {
    openLink(link: string) {
      sheet?.close();
      openURL(link);
    },
    showMessage: sheet?.show ?? snackbar.show,
  };
}
