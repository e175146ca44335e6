import {useEffect} from 'react';
import {afterInteractions} from '@/platform/idle';
import {showInAppMoEngageCampaign} from '@/runtime/push';
import {updateDCSConfig} from '@/runtime/remote';
import {getSessionNumber} from '@/runtime/storage';
import {useAppState} from '@/runtime/util';
import {updateProfile} from './profile';
import {useUserService} from './useUserService';

const DELAY = 1_000;

/** The session that is being renewed. One that ended meanwhile holds back none of the next. */
let running: number | undefined;

async function sync(): Promise<void> {
  const session = getSessionNumber();
  if (running === session) return;
  running = session;
  try {
    await afterInteractions();
    await Promise.all([updateProfile(), updateDCSConfig()]);
    if (getSessionNumber() === session) showInAppMoEngageCampaign();
  } finally {
    if (running === session) running = undefined;
  }
}

/** Renews profile and flags whenever the app comes to the foreground, and after a login. */
export function useSyncUserDataOnAppStateChange(): void {
  const appState = useAppState();
  const [{isLoggedIn}] = useUserService();
  const isDue = appState === 'active' && isLoggedIn;

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => void sync(), DELAY);
    return () => clearTimeout(timer);
  }, [isDue]);
}
