import {useEffectEvent, useLayoutEffect} from 'react';
import {Platform} from 'react-native';
import {onBackButton} from '@/platform/backButton';
import {type RootRoute} from '@/routes';
import {navigationRef} from '@/runtime/links';
import {focusedRoute, resetNavigation} from '@/shell/navigation';

/**
 * The phone's back button leads home from an area that has nothing beneath it, before it leaves the
 * app. A browser has its own history for that.
 */
export function useWayHome(home: RootRoute): void {
  const goHome = useEffectEvent(() => {
    if (!navigationRef.isReady() || navigationRef.canGoBack()) return false;
    if (focusedRoute(navigationRef.getRootState())?.name === home) return false;
    resetNavigation({route: home});
    return true;
  });
  // Before the effects of the screens, whose own ways back come first.
  useLayoutEffect(() => (Platform.OS === 'web' ? undefined : onBackButton(() => goHome())), []);
}
