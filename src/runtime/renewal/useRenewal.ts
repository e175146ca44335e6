import {createContext, useContext, useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppState} from 'react-native';
import {onNetworkBack} from '@/platform/network';
import {oneAtATime, useLatest} from '@/runtime/util';
import {marketTime, onChange, type RecordKind, stateOf} from './changes';
import {useIsSeen} from './useReturn';

/** In milliseconds. Orders come in and figures change without this app. */
const STAYS_TRUE = 5 * 60_000;

/** The seller comes back to the app, maybe on another day. */
function onWake(tell: () => void) {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') tell();
  });
  return () => subscription.remove();
}

/** The day ends while the seller looks, and on a shop's computer the next one, too. */
function onMidnight(tell: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const now = marketTime();
    timer = setTimeout(pass, new Date(now).setHours(24, 0, 0, 1) - now);
  };
  const pass = () => {
    tell();
    wait();
  };
  wait();
  return () => clearTimeout(timer);
}

/** The records that the screens below may show; null: any. */
export const ShownRecords = createContext<readonly RecordKind[] | null>(null);

/**
 * Asks again for what a screen shows when it has changed, after some minutes, and on a new day: at once
 * while the seller has the screen in front, else on the way back. The hooks that load records and lists
 * do it by themselves.
 *
 * What `isOwed` runs whenever the seller looks again, or there is a network again: the last time it
 * failed, or it changes without this app.
 */
export function useRenewal(renew: () => unknown, isOwed = false): void {
  const shown = useContext(ShownRecords);
  const isSeen = useIsSeen();
  const latest = useLatest(renew);
  const [run] = useState(() => oneAtATime(() => latest.current()));
  const [openedAt] = useState(Date.now);
  const known = useRef({state: stateOf(shown), time: openedAt});
  const begin = () => {
    known.current = {state: stateOf(shown), time: Date.now()};
    void run();
  };
  const follow = useEffectEvent(() => {
    if (stateOf(shown) !== known.current.state) begin();
  });
  const look = useEffectEvent(() => {
    const {state, time} = known.current;
    // Either way: the phone's clock may have been set back.
    const isOld = Math.abs(Date.now() - time) > STAYS_TRUE;
    if (isOwed || isOld || stateOf(shown) !== state) begin();
  });
  useEffect(() => {
    if (!isSeen) return;
    look();
    const ends = [
      onChange(() => follow()),
      onMidnight(() => follow()),
      onWake(() => look()),
      onNetworkBack(() => look()),
    ];
    return () => ends.forEach(end => end());
  }, [isSeen]);
}
