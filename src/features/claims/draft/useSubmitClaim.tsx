import {type IssueForm} from '@/kits/issueForm';
import {type ClaimsScreens} from '@/routes';
import {useAction} from '@/runtime/net';
import {useAreaStack} from '@/shell/navigation';
import {ask, snackbar} from '@/ui/overlays';
import {useUnsaved} from '@/ui/page';
import {celebrate} from './celebrate';
import {ClaimDiscardDrawer, ClaimFailureDrawer} from './drawers';
import {createClaim, type NewClaim} from './requests';
import {formTargets, formTracker, targets, tracker} from './targets';

async function mayDiscard(): Promise<boolean> {
  const discards = await ask<boolean>(answer => <ClaimDiscardDrawer onAnswer={answer} />);
  const target = tracker.target(targets.DISCARD);
  if (discards) target.yes();
  else target.no();
  return discards === true;
}

/** Files a claim, the same one again if need be, and leads home. */
export function useSubmitClaim(unsaved: IssueForm['unsaved']) {
  const {send} = useUnsaved({...unsaved, ask: mayDiscard});
  const sending = useAction((claim: NewClaim) => send(() => createClaim(claim)));
  const stack = useAreaStack<ClaimsScreens>();
  const target = formTracker.target(formTargets.SUBMIT);

  const sendAndTell = async (claim: NewClaim): Promise<void> => {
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
    if (answer === 'cancel') stack.popTo('TVGHome');
    if (answer !== 'retry') return;
    target.retry();
    return sendAndTell(claim);
  };
  const filing = useAction((claim: NewClaim) => {
    target.action('START');
    return sendAndTell(claim);
  });
  return {loading: sending.busy, file: filing.run};
}
