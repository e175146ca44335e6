import {createContext, useContext, useEffect, useEffectEvent, useRef} from 'react';
import {AppState} from 'react-native';
import {onNetworkBack} from '@/platform/network';
import {onChange, type RecordKind, stateOf} from './changes';
import {useIsSeen} from './useReturn';

/** The seller comes back to the app, maybe on another day. */
function onWake(tell: () => void) {
  const subscription = AppState.addEventListener('change', tell);
  return () => subscription.remove();
}

/** The records that the screens below may show; null: any. */
export const ShownRecords = createContext<readonly RecordKind[] | null>(null);

/**
 * Asks again for what a screen shows when it has changed, and on a new day: at once while the seller has
 * the screen in front, else on the way back. The hooks that load records and lists do it by themselves.
 *
 * `renew` may resolve to false where old rows had to stay: then it runs again when the seller next looks,
 * or when there is a network again.
 */
export function useRenewal(renew: () => unknown): void {
  const shown = useContext(ShownRecords);
  const isSeen = useIsSeen();
  const known = useRef(stateOf(shown));
  const isOwed = useRef(false);
  const run = async () => {
    isOwed.current = false;
    isOwed.current = (await renew()) === false;
  };
  const catchUp = useEffectEvent(() => {
    const now = stateOf(shown);
    if (now === known.current) return false;
    known.current = now;
    void run();
    return true;
  });
  const look = useEffectEvent(() => {
    if (!catchUp() && isOwed.current) void run();
  });
  useEffect(() => {
    if (!isSeen) return;
    look();
    const ends = [onChange(() => catchUp()), onWake(() => look()), onNetworkBack(() => look())];
    return () => ends.forEach(end => end());
  }, [isSeen]);
}
