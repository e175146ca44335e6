import {useRef, useState} from 'react';
import {refreshWallet} from '@/kits/ads';
import {useAction} from '@/runtime/net';
import {hasArrived, readBalance} from './balanceGrowth';
import {submitWalletTopupFromCODBalance} from './requests';

export interface CODTransfer {
  busy: boolean;
  /** Why the last try has moved nothing. */
  problem?: string;
}

const FAILED = 'Something went wrong';

/**
 * Moves cash-on-delivery money into the wallet: once, also when the answer gets lost. `run` resolves
 * with nothing while nobody knows whether the money was moved.
 */
export function useCODTransfer() {
  const [problem, setProblem] = useState<string>();
  /** The try before this one, which may have moved the money after all. */
  const earlier = useRef<{amount: number; before: number} | null>(null);

  const send = async (amount: number): Promise<boolean | undefined> => {
    const before = await readBalance('COD');
    // Unread, it can't tell whether the money has come meanwhile.
    if (before === undefined) return earlier.current ? undefined : false;
    const last = earlier.current;
    if (last?.amount === amount && hasArrived(amount, last.before, before)) return true;
    const {error} = await submitWalletTopupFromCODBalance(amount);
    if (!error) {
      void refreshWallet();
      return true;
    }
    earlier.current = {amount, before};
    setProblem(error.message || FAILED);
    const now = await readBalance('COD');
    return now === undefined ? undefined : hasArrived(amount, before, now);
  };

  const {busy, run} = useAction(async (amount: number) => {
    setProblem(undefined);
    const isDone = await send(amount);
    if (isDone) {
      earlier.current = null;
      setProblem(undefined);
    } else {
      setProblem(known => known ?? FAILED);
    }
    return isDone;
  });
  const transfer: CODTransfer = {busy, problem: busy ? undefined : problem};
  return [transfer, {run, forget: () => setProblem(undefined)}] as const;
}
