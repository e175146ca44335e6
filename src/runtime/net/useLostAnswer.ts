import {useEffect, useEffectEvent} from 'react';
import {onNetworkBack} from '@/platform/network';
import {isRecord} from '@/runtime/util';

/** Asks again for what got no answer as soon as there is a network again. */
export function useLostAnswer(error: unknown, askAgain: () => unknown): void {
  const isLost = isRecord(error) && !!error.isLost;
  const retry = useEffectEvent(askAgain);
  useEffect(() => (isLost ? onNetworkBack(() => void retry()) : undefined), [isLost]);
}
