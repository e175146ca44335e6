import {useRef} from 'react';
import {changesOf, type SharedRecords} from '@/runtime/net';
import {useReturn} from '../page/useReturn';

/** Renews a list when the seller comes back from a screen on which its records were changed. */
export function useRenewal(records: SharedRecords, renew: () => unknown): void {
  const known = useRef(changesOf(records));
  useReturn(() => {
    if (changesOf(records) === known.current) return;
    known.current = changesOf(records);
    renew();
  });
}
