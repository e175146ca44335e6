import {useEffect, useRef} from 'react';
import {wasLogoutAskedFor} from '@/runtime/session';
import {resetNavigation} from '@/shell/navigation';
import {snackbar} from '@/ui/overlays';

const ENDED = 'You have been logged out. Please log in again.';

/** After a logout only the login is open. The navigators have it from the drawing that follows. */
export function useWayOut(isLoggedIn: boolean): void {
  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (wasLoggedIn.current && !isLoggedIn) {
      resetNavigation({route: 'Login'});
      if (!wasLogoutAskedFor()) snackbar.show({text: ENDED, duration: 'long'});
    }
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);
}
