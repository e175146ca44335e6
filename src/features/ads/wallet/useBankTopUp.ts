import {useState} from 'react';
import {type PaymentEnd} from '@/routes';
import {useLostAnswer} from '@/runtime/net';
import {useInFront} from '@/runtime/renewal';
import {useAppNavigator} from '@/shell/navigation';
import {rupees} from '@/ui/format';
import {snackbar} from '@/ui/overlays';
import {beginPayment, hasPaymentArrived, settlePayment} from './bankPayment';
import {getPaymentURL} from './paymentEnd';
import {PAID} from './SuccessDrawer';
import {type Step, type useDrawerStep} from './useDrawerStep';

/** Adds money by net banking, and tells what became of it, also of a payment that the bank books late. */
export function useBankTopUp(
  {show, isShown, getStep, showForAWhile}: ReturnType<typeof useDrawerStep>,
  finish: () => void,
) {
  const [, {goToPLA}] = useAppNavigator();

  /** True where it is what the seller is about to pay. */
  const tellPaid = (): boolean => {
    const amount = settlePayment();
    if (amount === undefined) return false;
    const step = getStep();
    const isAwaited = !step || (step.name !== 'cod' && step.amount === amount);
    if (isAwaited) showForAWhile({name: 'paid', amount}, finish);
    else snackbar.show({text: `${PAID} ${rupees(amount)} were added.`, variant: 'positive'});
    return isAwaited;
  };
  const [isOwed, setOwed] = useState(false);
  const look = async () => {
    const isPaid = await hasPaymentArrived();
    setOwed(isPaid === undefined);
    if (isPaid) tellPaid();
  };
  useInFront(look);
  useLostAnswer(isOwed, look);

  const goToBank = (redirectUrl: string) =>
    new Promise<PaymentEnd>(onEnd =>
      goToPLA({screen: 'PLAWalletTopupPG', params: {redirectUrl, onEnd}}),
    );

  return async function pay(amount: number): Promise<void> {
    const starting: Step = {name: 'bank', amount};
    show(starting);
    // The bank may have booked an earlier payment by now: nobody is to pay it again.
    if ((await hasPaymentArrived()) && tellPaid()) return;
    const {data, error} = await beginPayment(amount);
    if (!isShown(starting)) return;
    const redirectUrl = data?.redirect_url;
    if (!redirectUrl || !getPaymentURL(redirectUrl)) {
      return show({...starting, problem: error?.message || 'Something went wrong', canRetry: true});
    }
    show(null);
    const end = await goToBank(redirectUrl);
    if (end.isPaid) return void tellPaid();

    const checking: Step = {
      ...starting,
      waitingFor: 'Please wait while we check your payment',
    };
    show(checking);
    const isPaid = await hasPaymentArrived();
    if (isPaid) return void tellPaid();
    if (!isShown(checking)) return;
    if (isPaid === undefined) {
      show(null);
      const text = 'Your balance will show whether your payment has arrived';
      return snackbar.show({text, duration: 'long'});
    }
    if (end.message) return show({...starting, problem: end.message, canRetry: true});
    const left: Step = {...starting, problem: 'Your last Transaction has been cancelled!'};
    showForAWhile(left, () => show({name: 'amount', amount}));
  };
}
