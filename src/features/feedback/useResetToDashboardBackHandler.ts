import {navigationRef} from '@/runtime/links';
import {resetNavigation} from '@/shell/navigation';
import {useBackHandler} from '@/ui/page';

/** The phone's back button leads home, unless the drawer remembers where the seller was before. */
export function useResetToDashboardBackHandler(): void {
  useBackHandler(() => {
    const history = navigationRef.getRootState()?.history ?? [];
    if (history.length > 1) return false;
    resetNavigation({route: 'Homepage'});
  });
}
