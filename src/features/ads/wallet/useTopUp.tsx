import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {refreshWallet} from '@/kits/ads';
import {getSessionNumber} from '@/runtime/storage';
import {useLatest} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {ask, ModalDrawer, snackbar} from '@/ui/overlays';
import {AddFromCODBalanceDrawer} from './AddFromCODBalanceDrawer';
import {AddMoneyDrawer} from './AddMoneyDrawer';
import {hasArrived, readBalance} from './balanceGrowth';
import {getPaymentURL} from './paymentOutcome';
import {walletTopupPGInitiateAPI} from './requests';
import {PAID, WalletTopupFromCODSuccess, WalletTopupPGSuccess} from './SuccessDrawer';
import {targets, tracker} from './targets';
import {useCODTransfer} from './useCODTransfer';
import {WalletTopupPGDrawer} from './WalletTopupPGDrawer';

/** What the drawer shows. */
type Step =
  | {name: 'amount'; amount?: number}
  | {name: 'cod'; amount: number}
  | {name: 'bank'; amount: number; problem?: string}
  /** The seller is back from the bank, and the balance will tell whether that has paid. */
  | {name: 'bankCheck'}
  /** The seller came back from the bank without having paid. */
  | {name: 'bankLeft'; amount: number}
  | {name: 'bankPaid'};

/** How long the seller reads what became of a payment. */
const READING_TIME = 3000;

interface TopUpOptions {
  /** Opens the drawer at once, with the amount. */
  firstStep?: Step;
  /** Hears that money was added; the wallet then makes way for the screen that asked for it. */
  onSuccess?: () => void;
}

/** Adds money to the ads wallet. The screen draws `drawer`. */
export function useTopUp({firstStep, onSuccess}: TopUpOptions) {
  const [step, setStep] = useState<Step | null>(firstStep ?? null);
  const shown = useLatest(step);
  const [additions, setAdditions] = useState(0);
  const [transfer, {run, forget}] = useCODTransfer();
  const navigation = useNavigation();
  const [, {goToPLA}] = useAppNavigator();

  const enterAmount = (amount?: number) => setStep({name: 'amount', amount});
  const leave = () => {
    if (onSuccess && navigation.isFocused()) navigation.goBack();
  };
  const tellAdded = () => {
    setAdditions(count => count + 1);
    onSuccess?.();
  };
  /** Unless the seller has gone on to something else. */
  const afterReading = (read: Step, goOn: () => void) =>
    setTimeout(() => shown.current === read && goOn(), READING_TIME);

  const addFromCOD = async (asked: Step & {name: 'cod'}, remainingBalance?: number) => {
    const session = getSessionNumber();
    const isDone = await run(asked.amount);
    if (session !== getSessionNumber()) return;
    const isWatching = shown.current === asked;
    if (!isDone) {
      // The drawer tells it by itself.
      if (isWatching) return;
      const text =
        isDone === false
          ? 'No money was added from your COD balance'
          : 'Your balance will show whether money was added from your COD balance';
      return snackbar.show({text, variant: 'negative', duration: 'medium'});
    }
    tellAdded();
    if (isWatching) setStep(null);
    // The seller may have gone on to another screen, or to another amount.
    if (!navigation.isFocused() || (shown.current && !isWatching)) {
      return snackbar.show({text: 'Wallet top up successful!', variant: 'positive'});
    }
    leave();
    void ask(() => <WalletTopupFromCODSuccess remainingBalance={remainingBalance} />);
  };

  const finishPayment = () => {
    setStep(null);
    leave();
  };
  const tellPaid = ({isWaiting}: {isWaiting: boolean}) => {
    void refreshWallet();
    tellAdded();
    if (!isWaiting) return snackbar.show({text: PAID, variant: 'positive'});
    const paid: Step = {name: 'bankPaid'};
    setStep(paid);
    afterReading(paid, finishPayment);
  };

  const pay = async (amount: number) => {
    const starting: Step = {name: 'bank', amount};
    setStep(starting);
    const before = await readBalance('NET_BANKING');
    const {data, error} = await walletTopupPGInitiateAPI(amount);
    if (shown.current !== starting) return;
    const redirectUrl = data?.redirect_url;
    if (!redirectUrl || !getPaymentURL(redirectUrl)) {
      return setStep({...starting, problem: error?.message || 'Something went wrong'});
    }
    /** The bank may have booked a payment that seemed to have failed: nobody is to pay it again. */
    const unlessBooked = async (goOn: () => void) => {
      const checking: Step = {name: 'bankCheck'};
      setStep(checking);
      const now = await readBalance('NET_BANKING');
      const isPaid = before !== undefined && now !== undefined && hasArrived(amount, before, now);
      const isWaiting = shown.current === checking;
      if (isPaid) tellPaid({isWaiting});
      else if (isWaiting) goOn();
    };
    const tellLeft = () => {
      const left: Step = {name: 'bankLeft', amount};
      setStep(left);
      afterReading(left, () => enterAmount(amount));
    };
    setStep(null);
    goToPLA({
      screen: 'PLAWalletTopupPG',
      params: {
        redirectUrl,
        onRedirect: () => tellPaid({isWaiting: true}),
        onFailure: problem => void unlessBooked(() => setStep({name: 'bank', amount, problem})),
        onCancel: () => void unlessBooked(tellLeft),
        onReturn: () => void unlessBooked(() => setStep(null)),
      },
    });
  };

  const close = () => (step?.name === 'bankPaid' ? finishPayment() : setStep(null));
  const backFrom = (target: string, amount: number) => () => {
    tracker.target(target).action('BACK');
    enterAmount(amount);
  };

  const content = (step: Step) => {
    switch (step.name) {
      case 'amount':
        return (
          <AddMoneyDrawer
            initialAmount={step.amount}
            onAddFromCODBalance={amount => {
              tracker.target(targets.TopupFromCODBalance).click();
              forget();
              setStep({name: 'cod', amount});
            }}
            onAddViaNetbanking={amount => {
              tracker.target(targets.TopupViaNetbanking).click();
              void pay(amount);
            }}
            onClose={close}
          />
        );
      case 'cod':
        return (
          <AddFromCODBalanceDrawer
            amount={step.amount}
            transfer={transfer}
            onAdd={remaining => void addFromCOD(step, remaining)}
            onBack={backFrom(targets.TopupFromCODBalance, step.amount)}
            onClose={close}
          />
        );
      case 'bank':
        return (
          <WalletTopupPGDrawer
            problem={step.problem}
            onRetry={() => void pay(step.amount)}
            onBack={backFrom(targets.TopupViaNetbanking, step.amount)}
          />
        );
      case 'bankCheck':
        return (
          <WalletTopupPGDrawer
            waitingFor="Please wait while we check your payment"
            onBack={close}
          />
        );
      case 'bankLeft':
        return (
          <WalletTopupPGDrawer
            problem="Your last Transaction has been cancelled!"
            onBack={backFrom(targets.TopupViaNetbanking, step.amount)}
          />
        );
      case 'bankPaid':
        return <WalletTopupPGSuccess />;
    }
  };

  return {
    addMoney: () => enterAmount(),
    /** How often money was added here. */
    additions,
    drawer: (
      <ModalDrawer
        isActive={step !== null}
        closeDrawer={close}
        DrawerComponent={step && content(step)}
      />
    ),
  };
}
