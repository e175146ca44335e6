import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useAppState} from '@/runtime/util';

/** Tells each time the seller comes back to the screen, from another one or from outside the app. */
export function useReturnFromAnywhere(onReturn: () => void) {
  const isFocused = useIsFocused();
  const isInView = useAppState() === 'active' && isFocused;
  const hasLeft = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (!isInView) hasLeft.current = true;
    else if (hasLeft.current) comeBack();
  }, [isInView]);
}
