import {useEffect, useEffectEvent} from 'react';
import {useAppState} from '@/runtime/util';
import {useIsSeen} from './useReturn';

/**
 * Runs when the seller has the screen in front, and again after each look at another screen or app: for
 * what changes without this app, such as money that a bank books.
 */
export function useInFront(look: () => unknown): void {
  const isSeen = useIsSeen();
  const isAway = useAppState() === 'background';
  const begin = useEffectEvent(look);
  useEffect(() => {
    if (isSeen && !isAway) begin();
  }, [isSeen, isAway]);
}
