import {type NavigationAction, NavigationContainer} from '@react-navigation/native';
import {type ReactNode, useRef} from 'react';
import {errorReportingTrackScreenChange} from '@/runtime/analytics';
import {__DEV__} from '@/runtime/config';
import {homeRoute, navigationRef} from '@/runtime/links';
import {linking} from '@/runtime/push';
import {useUserService} from '@/runtime/session';
import {resetNavigation} from '@/shell/navigation';
import {useSplash} from './useSplash';
import {useWayOut} from './useWayOut';

/** The navigation container: links, the splash's end, and what becomes of a way that leads nowhere. */
export function NavigationRoot({children}: {children: ReactNode}) {
  const [{isLoggedIn, isHyperlocalSeller}] = useUserService();
  const hideSplashSoon = useSplash();
  useWayOut(isLoggedIn);
  const lastRoute = useRef<string>(undefined);

  const reportScreen = async () => {
    const currentRouteName = navigationRef.getCurrentRoute()?.name;
    if (!currentRouteName) return;
    const previousRouteName = lastRoute.current;
    lastRoute.current = currentRouteName;
    await errorReportingTrackScreenChange({previousRouteName, currentRouteName});
  };

  const leadHome = (action: NavigationAction) => {
    if (__DEV__ || action.type.includes('DRAWER')) return;
    const home = homeRoute({isLoggedIn, isHyperlocalSeller});
    // While an update is due there is no home: the way to it would end here again, for ever.
    if (navigationRef.getRootState()?.routeNames.includes(home)) resetNavigation({route: home});
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking({isLoggedIn, isHyperlocalSeller})}
      onReady={() => {
        lastRoute.current = navigationRef.getCurrentRoute()?.name;
        hideSplashSoon();
      }}
      onStateChange={reportScreen}
      onUnhandledAction={leadHome}>
      {children}
    </NavigationContainer>
  );
}
