import {type NavigationState, type PartialState} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {navigationRef} from '@/runtime/links';

type State = NavigationState | PartialState<NavigationState> | undefined;

/** Whether the route is in front, or holds what is. */
function isInFront(key: string, state: State): boolean {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route !== undefined && (route.key === key || isInFront(key, route.state));
}

/**
 * Tells when the app itself leads away from the screen that an overlay was opened over: to a tapped
 * notification's link, or to the login when the session ends.
 */
export function useLeavingScreen(isOpen: boolean, onLeave: () => void): void {
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    const key = isOpen && navigationRef.isReady() && navigationRef.getCurrentRoute()?.key;
    if (!key) return;
    return navigationRef.addListener('state', () => {
      if (!isInFront(key, navigationRef.getRootState())) leave();
    });
  }, [isOpen]);
}
