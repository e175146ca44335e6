import {useEffect, useRef} from 'react';
import {resetNavigation} from '@/shell/navigation';

/** After a logout only the login is open. The navigators have it from the drawing that follows. */
export function useWayOut(isLoggedIn: boolean): void {
  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (wasLoggedIn.current && !isLoggedIn) resetNavigation({route: 'Login'});
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);
}
