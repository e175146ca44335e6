import {useRef, useState} from 'react';
import {refreshWallet} from '@/kits/ads';
import {useAction} from '@/runtime/net';
import {watchBalance} from './balanceGrowth';
import {submitWalletTopupFromCODBalance} from './requests';

export interface CODTransfer {
  busy: boolean;
  /** Why the last try has moved nothing. */
  problem?: string;
}

const FAILED = 'Something went wrong';

/** Moves cash-on-delivery money into the wallet: once, also when the answer gets lost. */
export function useCODTransfer() {
  const [problem, setProblem] = useState<string>();
  /** Whether the try before this one has moved the money after all. */
  const hasArrived = useRef<{amount: number; ask: () => Promise<boolean>} | null>(null);

  const send = async (amount: number): Promise<boolean> => {
    const earlier = hasArrived.current;
    if (earlier?.amount === amount && (await earlier.ask())) return true;
    const ask = await watchBalance('COD', amount);
    if (!ask) return false;
    const {error} = await submitWalletTopupFromCODBalance(amount);
    if (!error) {
      void refreshWallet();
      return true;
    }
    hasArrived.current = {amount, ask};
    setProblem(error.message || FAILED);
    return ask();
  };

  const {busy, run} = useAction(async (amount: number) => {
    setProblem(undefined);
    const isDone = await send(amount);
    if (isDone) {
      hasArrived.current = null;
      setProblem(undefined);
    } else {
      setProblem(known => known ?? FAILED);
    }
    return isDone;
  });
  const transfer: CODTransfer = {busy, problem: busy ? undefined : problem};
  return [transfer, {run, forget: () => setProblem(undefined)}] as const;
}
