import {NavigationContext} from '@react-navigation/native';
import {createContext, useContext, useEffect, useEffectEvent, useRef, useState} from 'react';

/** Around a page in tabs: from one that is not in front the seller is away, too. */
export const TabInFront = createContext(true);

/** Whether the seller has the screen in front; what lies over all screens always is. */
export function useIsSeen(): boolean {
  const isInFront = useContext(TabInFront);
  const navigation = useContext(NavigationContext);
  const [isFocused, setFocused] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (!navigation) return;
    const look = () => setFocused(navigation.isFocused());
    look();
    const ends = [navigation.addListener('focus', look), navigation.addListener('blur', look)];
    return () => ends.forEach(end => end());
  }, [navigation]);
  return isFocused && isInFront;
}

/** Runs whenever the seller comes back to the screen from another one. */
export function useReturn(onReturn: () => void): void {
  const isSeen = useIsSeen();
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (isSeen && wasAway.current) comeBack();
    wasAway.current = !isSeen;
  }, [isSeen]);
}
