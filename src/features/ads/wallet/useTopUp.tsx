import {useNavigation} from '@react-navigation/native';
import {useAction} from '@/runtime/net';
import {ask, ModalDrawer, snackbar} from '@/ui/overlays';
import {AddFromCODBalanceDrawer} from './AddFromCODBalanceDrawer';
import {AddMoneyDrawer} from './AddMoneyDrawer';
import {addFromCODBalance} from './requests';
import {MOVED, WalletTopupFromCODSuccess, WalletTopupPGSuccess} from './SuccessDrawer';
import {targets, tracker} from './targets';
import {useBankTopUp} from './useBankTopUp';
import {type Step, useDrawerStep} from './useDrawerStep';
import {WalletTopupPGDrawer} from './WalletTopupPGDrawer';

/**
 * Adds money to the ads wallet. The screen draws `drawer`. It opens at once for what a campaign is short
 * of, and the wallet closes when that is there.
 */
export function useTopUp(missing?: {amount?: number}) {
  const drawer = useDrawerStep(missing ? {name: 'amount', ...missing} : null);
  const {step, show, isShown, getStep} = drawer;
  const {busy, run: transfer} = useAction(addFromCODBalance);
  const navigation = useNavigation();

  const finish = () => {
    show(null);
    if (missing && navigation.isFocused()) navigation.goBack();
  };
  const payAtBank = useBankTopUp(drawer, finish);

  const addFromCOD = async (asked: Step & {name: 'cod'}, remainingBalance?: number) => {
    const result = await transfer(asked.amount, !!asked.problem);
    if (!result) return;
    if (result.error) {
      const {isLost, message} = result.error;
      const refusal = `${message || 'Something went wrong'}, please try another option`;
      if (isShown(asked)) return show({...asked, problem: isLost ? message : refusal});
      const text = isLost
        ? 'Your balance will show whether money was added from your COD balance'
        : 'No money was added from your COD balance';
      return snackbar.show({text, error: result.error, duration: 'medium'});
    }
    // The seller may have gone on to another screen, or to another amount.
    if (!navigation.isFocused() || (getStep() && !isShown(asked))) {
      return snackbar.show({text: MOVED, variant: 'positive'});
    }
    finish();
    void ask(() => <WalletTopupFromCODSuccess remainingBalance={remainingBalance} />);
  };

  const close = () => (step?.name === 'paid' ? finish() : show(null));
  const backFrom = (target: string, amount: number) => () => {
    tracker.target(target).action('BACK');
    show({name: 'amount', amount});
  };

  const content = (step: Step) => {
    switch (step.name) {
      case 'amount':
        return (
          <AddMoneyDrawer
            initialAmount={step.amount}
            onAddFromCODBalance={amount => {
              tracker.target(targets.TopupFromCODBalance).click();
              show({name: 'cod', amount});
            }}
            onAddViaNetbanking={amount => {
              tracker.target(targets.TopupViaNetbanking).click();
              void payAtBank(amount);
            }}
            onClose={close}
          />
        );
      case 'cod':
        return (
          <AddFromCODBalanceDrawer
            amount={step.amount}
            problem={step.problem}
            busy={busy}
            onAdd={remaining => void addFromCOD(step, remaining)}
            onBack={backFrom(targets.TopupFromCODBalance, step.amount)}
            onClose={close}
          />
        );
      case 'bank':
        return (
          <WalletTopupPGDrawer
            waitingFor={step.waitingFor}
            problem={step.problem}
            onRetry={step.canRetry && (() => void payAtBank(step.amount))}
            onBack={backFrom(targets.TopupViaNetbanking, step.amount)}
          />
        );
      case 'paid':
        return <WalletTopupPGSuccess amount={step.amount} />;
    }
  };

  return {
    addMoney: () => show({name: 'amount'}),
    drawer: (
      <ModalDrawer
        isActive={step !== null}
        closeDrawer={close}
        DrawerComponent={step && content(step)}
      />
    ),
  };
}
