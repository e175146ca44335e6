import {useGQLMutation} from '@/runtime/graphql';
import {useAction} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {ask} from '@/ui/overlays';
import {celebrate} from './celebrate';
import {ClaimFailureDrawer} from './drawers';
import {CREATE_CLAIM} from './requests';
import {type PaymentsTvgAppCreateClaimMutationVariables as NewClaim} from './requests.types';
import {formTargets, formTracker} from './targets';

/** Files a claim, the same one again if need be, and leads home. */
export function useSubmitClaim() {
  const [{loading}, {submit}] = useGQLMutation(CREATE_CLAIM);
  const [, {goToTVG}] = useAppNavigator();
  const target = formTracker.target(formTargets.SUBMIT);

  const file = async (claim: NewClaim): Promise<void> => {
    target.action('START');
    const {data, error} = await submit({variables: claim});
    if (data?.createClaim === true) {
      target.success();
      goToTVG({screen: 'TVGHome'});
      return celebrate(claim.order_id);
    }
    target.action(`FAILURE_${error?.message ?? ''}`);
    const answer = await ask<'retry' | 'cancel'>(onAnswer => (
      <ClaimFailureDrawer onAnswer={onAnswer} />
    ));
    if (answer === 'cancel') goToTVG({screen: 'TVGHome'});
    if (answer !== 'retry') return;
    target.retry();
    return file(claim);
  };
  return {loading, file: useAction(file).run};
}
