import {type ListingsScreens} from '@/routes';
import {useAreaStack} from '@/shell/navigation';
import {ask} from '@/ui/overlays';
import {useDraftGuard} from '@/ui/page';
import {SaveOrDiscard} from './SaveOrDiscard';
import {targets, tracker} from './targets';
import {type Draft} from './useDraft';

/** The way out of a draft, on which the changes are saved or given up. */
export function useLeaveDraft({isChanged, save, discard}: Draft) {
  const stack = useAreaStack<ListingsScreens>();
  const leave = () =>
    stack.getState().index
      ? stack.popToTop()
      : stack.replace('ListingsSummary', {tab: 'OFF_STORE'});

  const settle = async () => {
    const wish = await ask<'save' | 'discard'>(answer => <SaveOrDiscard onAnswer={answer} />);
    if (wish) tracker.target(wish === 'save' ? targets.SAVE_EXIT : targets.DISCARD).click();
    if (wish === 'discard') discard();
    return wish === 'discard' || (wish === 'save' && save(true));
  };
  useDraftGuard(isChanged, settle);
  const mayLeave = async () => {
    if (!isChanged) return true;
    if (await settle()) leave();
    return false;
  };
  return {leave, mayLeave};
}
