import {useEffect, useState} from 'react';
import {Keyboard, useWindowDimensions} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

function useKeyboardShown() {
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

/** The window's size now. While the keyboard covers the bottom inset, that inset is 0. */
export function useDimensions({isKeyboardAware = true} = {}) {
  const {height, width} = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const keyboardShown = useKeyboardShown();
  const bottom = isKeyboardAware && keyboardShown ? 0 : insets.bottom;
  return [{height, width, safeAreaInsets: {...insets, bottom}}] as const;
}
