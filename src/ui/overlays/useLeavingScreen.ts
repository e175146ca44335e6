import {type NavigationState, type PartialState} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {navigationRef} from '@/runtime/links';

type State = NavigationState | PartialState<NavigationState> | undefined;

/** Whether the route is in front, or holds what is. */
function isInFront(key: string, state: State): boolean {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route !== undefined && (route.key === key || isInFront(key, route.state));
}

const keyInFront = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/**
 * Tells when the screen that was in front as `since` changed no longer is: the seller went on, or the
 * app leads them to a tapped notification's link, or to the login when the session ends. Watches nothing
 * while `since` is false.
 */
export function useLeavingScreen(since: unknown, onLeave: () => void): void {
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    if (since === false) return;
    let key = keyInFront();
    return navigationRef.addListener('state', () => {
      const isLeft = key !== undefined && !isInFront(key, navigationRef.getRootState());
      key = keyInFront();
      if (isLeft) leave();
    });
  }, [since]);
}
