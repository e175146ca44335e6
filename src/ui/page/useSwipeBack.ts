import {
  type NavigationProp,
  type ParamListBase,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import {useEffect} from 'react';

/** An iPhone's swipe leaves a screen without asking: it is off while there is something to lose. */
export function useSwipeBack({enabled}: {enabled: boolean}): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isOff = useIsFocused() && !enabled;
  useEffect(() => {
    if (!isOff) return;
    // The stack around would take the swipe instead, and leave the whole area.
    const setGesture = (gestureEnabled?: boolean) => {
      for (let place = navigation; place; place = place.getParent()) {
        // The drawer that all screens share stands in none of them.
        place.setOptions?.({gestureEnabled});
      }
    };
    setGesture(false);
    return () => setGesture();
  }, [navigation, isOff]);
}
