import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';

/** An iPhone's swipe leaves a screen without asking: it is off while there is something to lose. */
export function useSwipeBack({enabled}: {enabled: boolean}): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => navigation.setOptions({gestureEnabled: enabled}), [navigation, enabled]);
}
