import {createContext, useContext} from 'react';
import {openURL} from '@/runtime/links';

/** Around what a widget's sheet holds. */
export const CloseSheet = createContext(() => {});

/** Opens a row's link, from the dashboard as from a sheet, which would lie over what it leads to. */
export function useOpenLink() {
  const closeSheet = useContext(CloseSheet);
  return (link: string) => {
    closeSheet();
    openURL(link);
  };
}
