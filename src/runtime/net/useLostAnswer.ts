import {useEffect, useEffectEvent} from 'react';
import {onNetworkBack} from '@/platform/network';

/** Asks again for what got no answer as soon as there is a network again. */
export function useLostAnswer(isLost = false, askAgain: () => unknown): void {
  const retry = useEffectEvent(askAgain);
  useEffect(() => (isLost ? onNetworkBack(() => void retry()) : undefined), [isLost]);
}
