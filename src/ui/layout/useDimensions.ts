import {useContext, useEffect, useState} from 'react';
import {Keyboard, useWindowDimensions} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

/** A browser doesn't tell: there it is never shown. */
export function useKeyboardShown() {
  const [shown, setShown] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => listeners.forEach(listener => listener.remove());
  }, []);
  return shown;
}

const none = {top: 0, right: 0, bottom: 0, left: 0};

/** The window's size now. While the keyboard covers the bottom inset, that inset is 0. */
export function useDimensions({isKeyboardAware = true} = {}) {
  const {height, width} = useWindowDimensions();
  const insets = useContext(SafeAreaInsetsContext) ?? none;
  const keyboardShown = useKeyboardShown();
  const bottom = isKeyboardAware && keyboardShown ? 0 : insets.bottom;
  return [{height, width, safeAreaInsets: {...insets, bottom}}] as const;
}
