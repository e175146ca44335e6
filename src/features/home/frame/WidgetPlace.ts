import {createContext} from 'react';

/** What the seller sees of a widget. */
export type WidgetState = 'loading' | 'shown' | 'empty' | 'failed';

/** What the dashboard gives to each of its widgets. */
export const WidgetPlace = createContext({
  /** By which its height is remembered. */
  name: 'widget',
  /** To be told at first, and whenever it changes. */
  onState: (_name: string, _state: WidgetState) => {},
});
