import {createContext, useContext, useLayoutEffect} from 'react';
import {type ColorValue, processColor} from 'react-native';

/** Tells a page which colour its upper edge has, for the strip behind the phone's status bar. */
export const PageEdge = createContext((_colour?: ColorValue) => {});

/** The strip above the page takes on this colour for as long as the calling bar is there. */
export function useStripColour(colour?: ColorValue): void {
  const setColour = useContext(PageEdge);
  useLayoutEffect(() => {
    setColour(colour);
    return () => setColour();
  }, [colour, setColour]);
}

/** Whether only light texts can be read on the colour. */
export function isDark(colour: ColorValue): boolean {
  const argb = processColor(colour);
  if (typeof argb !== 'number') return false;
  const [red, green, blue] = [argb >> 16, argb >> 8, argb].map(byte => byte & 0xff);
  return 0.3 * red + 0.59 * green + 0.11 * blue < 140;
}
