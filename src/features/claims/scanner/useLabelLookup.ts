import {type RefObject, useRef} from 'react';
import {type ReturnItem} from '@/kits/returns';
import {type Detection} from '@/kits/scanner';
import {useRequest} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {UNEXPECTED_ERROR_MSG} from '../shared/messages';
import {fetchReturns} from './requests';
import {targets, tracker} from './targets';

/** So many labels may be unknown before the seller is shown the right one. */
const PATIENCE = 3;

/** The camera sees the same label many times a second. */
const SAME_CODE_PAUSE = 2000;

interface LabelLookup {
  scanner: RefObject<Detection | null>;
  onFound: (found: ReturnItem) => void;
  onLost: () => void;
}

/** Finds the return behind a label, and reads on while there is none. */
export function useLabelLookup({scanner, onFound, onLost}: LabelLookup) {
  const [{loading}, {fetch}] = useRequest(fetchReturns);
  const misses = useRef(0);
  const last = useRef({code: '', at: 0});
  const readOn = () => scanner.current?.startDetection();

  const lookUp = async (code: string) => {
    const {code: known, at} = last.current;
    if (code === known && performance.now() - at < SAME_CODE_PAUSE) return readOn();

    const {data, error} = await fetch(code);
    if (error === 'CANCELLED') return;
    last.current = {code, at: performance.now()};
    if (error) {
      snackbar.show({text: UNEXPECTED_ERROR_MSG, error});
      return readOn();
    }
    const found = data.count ? data.returns?.[0] : undefined;
    if (found) {
      tracker.target(targets.BARCODE).success();
      return onFound(found);
    }
    tracker.target(targets.BARCODE).failure();
    misses.current += 1;
    if (misses.current <= PATIENCE) return readOn();
    misses.current = 0;
    onLost();
  };
  return {loading, lookUp};
}
