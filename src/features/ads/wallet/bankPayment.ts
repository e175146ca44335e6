import {whileChanging} from '@/runtime/renewal';
import {getSessionNumber, onUserReset} from '@/runtime/storage';
import {startPayment, watchTopUps} from './requests';

/**
 * The latest payment at the bank, until the seller has heard that it has arrived. Banks may book late, and
 * a browser tells nothing of the other tab where the seller pays.
 */
let latest: {hasArrived: Awaited<ReturnType<typeof watchTopUps>>} | undefined;
onUserReset(() => (latest = undefined));

export async function beginPayment(amount: number) {
  const session = getSessionNumber();
  const hasArrived = await watchTopUps('NET_BANKING', amount);
  const answer = await startPayment(amount);
  if (!answer.error && session === getSessionNumber()) latest = {hasArrived};
  return answer;
}

/** Undefined while nobody can tell. */
export const hasPaymentArrived = async (): Promise<boolean | undefined> =>
  latest?.hasArrived?.().catch(() => undefined);

/** For whoever tells the seller that it has arrived: true for the first alone. */
export function settlePayment(): boolean {
  if (!latest) return false;
  latest = undefined;
  // The bank has changed what the wallet shows.
  void whileChanging(['ads'], async () => {});
  return true;
}
