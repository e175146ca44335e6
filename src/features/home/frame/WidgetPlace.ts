import {createContext} from 'react';

/** What the dashboard gives to each of its widgets. */
export const WidgetPlace = createContext({
  /** By which its height is remembered. */
  name: 'widget',
  /** To be called once the widget has something to show, or turns out to have nothing. */
  onKnown: () => {},
});
