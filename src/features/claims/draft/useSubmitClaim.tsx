import {type ClaimsScreens} from '@/routes';
import {useAction} from '@/runtime/net';
import {useAppNavigator, useAreaStack} from '@/shell/navigation';
import {ask, snackbar} from '@/ui/overlays';
import {celebrate} from './celebrate';
import {ClaimFailureDrawer} from './drawers';
import {createClaim} from './requests';
import {type PaymentsTvgAppCreateClaimMutationVariables as NewClaim} from './requests.types';
import {formTargets, formTracker} from './targets';

/** Files a claim, the same one again if need be, and leads home. */
export function useSubmitClaim() {
  const sending = useAction(createClaim);
  const [, {goToTVG}] = useAppNavigator();
  const stack = useAreaStack<ClaimsScreens>();
  const target = formTracker.target(formTargets.SUBMIT);

  const file = async (claim: NewClaim): Promise<void> => {
    target.action('START');
    const result = await sending.run(claim);
    if (!result) return;
    const {error} = result;
    if (!error) {
      target.success();
      // A notification may have led the seller elsewhere meanwhile.
      const isWatching = stack.isFocused();
      stack.popTo('TVGHome');
      if (isWatching) return celebrate(claim.order_id);
      return snackbar.show({text: 'TVG Claim Submitted', variant: 'positive'});
    }
    target.action(`FAILURE_${error.message ?? ''}`);
    const answer = await ask<'retry' | 'cancel'>(onAnswer => (
      <ClaimFailureDrawer error={error} onAnswer={onAnswer} />
    ));
    if (answer === 'cancel') goToTVG({screen: 'TVGHome'});
    if (answer !== 'retry') return;
    target.retry();
    return file(claim);
  };
  return {loading: sending.busy, file: useAction(file).run};
}
