import {createContext, type ReactNode, useContext, useEffect, useState} from 'react';
import {StatusBar, type StatusBarStyle} from 'react-native';
import {orvantaPalette} from '../theme/palette';
import {LIGHT_FRAME} from './frameColour';

interface SafeAreaColor {
  safeAreaColor: string;
  /** The status bar's texts, readable on that colour. */
  textColor: StatusBarStyle;
  setSafeAreaColor: (colour: string) => void;
}

const SafeAreaColorContext = createContext<SafeAreaColor>({
  safeAreaColor: orvantaPalette.BLUE_DARK,
  textColor: 'light-content',
  setSafeAreaColor() {},
});

/** Keeps the colour of the home screen's safe area; its content changes it while the seller scrolls. */
export function SafeAreaColorProvider({children}: {children: ReactNode}) {
  const [safeAreaColor, setSafeAreaColor] = useState<string>(orvantaPalette.BLUE_DARK);
  const textColor = safeAreaColor === LIGHT_FRAME ? 'dark-content' : 'light-content';
  useEffect(() => StatusBar.setBarStyle(textColor, true), [safeAreaColor, textColor]);
  return (
    <SafeAreaColorContext value={{safeAreaColor, textColor, setSafeAreaColor}}>
      {children}
    </SafeAreaColorContext>
  );
}

export const useSafeAreaColor = () => useContext(SafeAreaColorContext);
