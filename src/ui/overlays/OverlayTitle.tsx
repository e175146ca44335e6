import {createContext, useContext} from 'react';
import {Text, type TextProps} from '../text/Text';

/** What an overlay calls its title by, so as to be called after it. */
export const OverlayTitleId = createContext<string | undefined>(undefined);

/** Browsers begin with the first button of an overlay: without a name, its question would go unheard. */
export function OverlayTitle(props: TextProps) {
  const id = useContext(OverlayTitleId);
  return <Text id={id} role="heading" {...props} />;
}
