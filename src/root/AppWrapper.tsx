import {type ReactNode, useEffect} from 'react';
import {afterInteractions} from '@/platform/idle';
import {useErrorReportingAttributes} from '@/runtime/analytics';
import {useNotificationHook, usePushNotificationTokenUpdates} from '@/runtime/push';
import {useSyncUserDataOnAppStateChange, useUserService} from '@/runtime/session';
import {LazyPiece} from '@/shell/screens';
import {HelperViews} from '@/ui/overlays';
import {useTheme} from '@/ui/theme';

/** Once the first screen stands. */
async function loadCompanions() {
  await afterInteractions();
  return import('./Companions');
}

/** What lives exactly once beside the screens: services of the whole app, its messages and overlays. */
export function AppWrapper({children}: {children: ReactNode}) {
  useNotificationHook();
  usePushNotificationTokenUpdates();
  useErrorReportingAttributes();
  useSyncUserDataOnAppStateChange();
  useLookOfSession();
  return (
    <>
      {children}
      <LazyPiece load={loadCompanions} />
      <HelperViews />
    </>
  );
}

function useLookOfSession() {
  const [{isLoggedIn}] = useUserService();
  const [, {changeTheme}] = useTheme();
  useEffect(() => {
    changeTheme(isLoggedIn ? 'ORVANTA' : 'ORVANTA_LOGIN');
    // eslint-disable-next-line react-hooks/exhaustive-deps -- pages choose their look in between
  }, [isLoggedIn]);
}
