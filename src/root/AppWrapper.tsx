import {type ComponentType, type ReactNode, useEffect, useState} from 'react';
import {afterInteractions} from '@/platform/idle';
import {useErrorReportingAttributes} from '@/runtime/analytics';
import {useNotificationHook, usePushNotificationTokenUpdates} from '@/runtime/push';
import {useSyncUserDataOnAppStateChange, useUserService} from '@/runtime/session';
import {HelperViews} from '@/ui/overlays';
import {useTheme} from '@/ui/theme';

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
      <LaterCompanions />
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

/** Loaded once the first screen stands. Where that fails, the app does without until its next start. */
function LaterCompanions() {
  const [Companions, setCompanions] = useState<ComponentType>();
  useEffect(() => {
    const load = async () => {
      await afterInteractions();
      const companions = await import('./Companions');
      setCompanions(() => companions.Companions);
    };
    load().catch(() => {});
  }, []);
  return Companions && <Companions />;
}
