import {useEffect, useEffectEvent} from 'react';
import {guardFromLinks} from '@/runtime/links';
import {useSwipeBack} from './useSwipeBack';

/**
 * While something is written, neither an iPhone's swipe nor a tapped notification takes the screen
 * away without a question. The way back asks by `mayLeave` of `useWayBack`.
 */
export function useDraftGuard(hasDraft: boolean, mayDiscard: () => Promise<boolean>): void {
  useSwipeBack({enabled: !hasDraft});
  const ask = useEffectEvent(mayDiscard);
  useEffect(() => (hasDraft ? guardFromLinks(() => ask()) : undefined), [hasDraft]);
}
