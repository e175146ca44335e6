import {createContext, useContext, useEffect, useEffectEvent, useRef} from 'react';
import {changesOf, onChange, type RecordKind} from './changes';
import {useIsSeen} from './useReturn';

/** The records that the screens below may show; null: any. */
export const ShownRecords = createContext<readonly RecordKind[] | null>(null);

/**
 * Asks again for what a screen shows when it has changed: at once while the seller has the screen in
 * front, else on the way back. The hooks that load records and lists do it by themselves.
 */
export function useRenewal(renew: () => unknown): void {
  const shown = useContext(ShownRecords);
  const isSeen = useIsSeen();
  const known = useRef(changesOf(shown));
  const catchUp = useEffectEvent(() => {
    const now = changesOf(shown);
    if (now === known.current) return;
    known.current = now;
    renew();
  });
  useEffect(() => {
    if (!isSeen) return;
    catchUp();
    return onChange(() => catchUp());
  }, [isSeen]);
}
