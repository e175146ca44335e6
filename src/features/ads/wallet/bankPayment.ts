import {whileChanging} from '@/runtime/renewal';
import {createUserPersistedStore, getSessionNumber} from '@/runtime/storage';
import {hasArrived, lookAtWallet, startPayment, type TopUp} from './requests';

/**
 * The latest payment at the bank, until the seller has heard that it has arrived. Banks may book late, a
 * browser tells nothing of the other tab where the seller pays, and phones end the app beneath a bank's own.
 */
const payment = createUserPersistedStore<{latest: TopUp | null}>({
  storageKey: 'ADS_BANK_PAYMENT',
  initialState: {latest: null},
});

export async function beginPayment(amount: number) {
  const session = getSessionNumber();
  const source = 'NET_BANKING';
  const before = await lookAtWallet(source).catch(() => null);
  const answer = await startPayment(amount);
  if (!answer.error && session === getSessionNumber()) {
    payment.setState({latest: {source, amount, before}});
  }
  return answer;
}

/** Undefined while nobody can tell. */
export async function hasPaymentArrived(): Promise<boolean | undefined> {
  const {latest} = payment.getState();
  return latest ? hasArrived(latest).catch(() => undefined) : undefined;
}

/** For whoever tells the seller that it has arrived: how much it was, for the first alone. */
export function settlePayment(): number | undefined {
  const {latest} = payment.getState();
  if (!latest) return undefined;
  payment.reset();
  // The bank has changed what the wallet shows.
  void whileChanging(['ads'], async () => {});
  return latest.amount;
}
