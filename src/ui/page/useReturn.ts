import {useIsFocused} from '@react-navigation/native';
import {createContext, useContext, useEffect, useEffectEvent, useRef} from 'react';

/** Around a page in tabs: from one that is not in front the seller is away, too. */
export const TabInFront = createContext(true);

/** Runs whenever the seller comes back to the screen from another one. */
export function useReturn(onReturn: () => void): void {
  const isInFront = useContext(TabInFront);
  const isSeen = useIsFocused() && isInFront;
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (isSeen && wasAway.current) comeBack();
    wasAway.current = !isSeen;
  }, [isSeen]);
}
