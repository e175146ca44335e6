import {useEffect} from 'react';
import {followLinkBeforeLogin} from '@/runtime/push';

/** A login leads on to what the seller wanted to see, such as a tapped notification's page. */
export function useWayIn(isLoggedIn: boolean): void {
  useEffect(() => {
    if (!isLoggedIn) return;
    // Once the home beneath has its own place in a browser's history.
    const timer = setTimeout(followLinkBeforeLogin, 0);
    return () => clearTimeout(timer);
  }, [isLoggedIn]);
}
