import {NavigationContext, useIsFocused} from '@react-navigation/native';
import {useContext, useEffect} from 'react';

/**
 * An iPhone's swipe is off while something is under way on the screen, such as a payment. Half-written work
 * takes `useUnsaved`, which asks.
 */
export function useSwipeBack({enabled}: {enabled: boolean}): void {
  // None in the drawer that all screens share.
  const navigation = useContext(NavigationContext);
  const isOff = useIsFocused() && !enabled;
  useEffect(() => {
    if (!isOff) return;
    // The stack around would take the swipe instead, and leave the whole area.
    const setGesture = (gestureEnabled?: boolean) => {
      for (let place = navigation; place; place = place.getParent()) {
        place.setOptions({gestureEnabled});
      }
    };
    setGesture(false);
    return () => setGesture();
  }, [navigation, isOff]);
}
