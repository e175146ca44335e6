import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

/** Runs whenever the seller comes back to the screen from another one. */
export function useReturn(onReturn: () => void): void {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (isFocused && wasAway.current) comeBack();
    wasAway.current = !isFocused;
  }, [isFocused]);
}
