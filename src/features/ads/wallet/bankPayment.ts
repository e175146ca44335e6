import {underWay} from '@/runtime/net';
import {whileChanging} from '@/runtime/renewal';
import {hasArrived, lookAtWallet, startPayment, type TopUp} from './requests';

/**
 * The latest payment at the bank, until the seller has heard that it has arrived. Banks may book late, a
 * browser tells nothing of the other tab where the seller pays, and phones end the app beneath a bank's own.
 */
const latestPayment = () => underWay<TopUp>('payment at the bank');

export async function beginPayment(amount: number) {
  const payment = latestPayment();
  const source = 'NET_BANKING';
  const [before, answer] = await Promise.all([
    lookAtWallet(source).catch(() => null),
    startPayment(amount),
  ]);
  if (!answer.error) payment.keep({source, amount, before});
  return answer;
}

/** Undefined while nobody can tell. */
export async function hasPaymentArrived(): Promise<boolean | undefined> {
  const latest = latestPayment().get()?.known;
  return latest && hasArrived(latest).catch(() => undefined);
}

/** For whoever tells the seller that it has arrived: how much it was, for the first alone. */
export function settlePayment(): number | undefined {
  const payment = latestPayment();
  const latest = payment.get()?.known;
  if (!latest) return undefined;
  payment.settle();
  // The bank has changed what the wallet shows.
  void whileChanging(['ads'], async () => {});
  return latest.amount;
}
