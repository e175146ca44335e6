import {useEffect} from 'react';
import {afterInteractions} from '@/platform/idle';
import {showInAppMoEngageCampaign} from '@/runtime/push';
import {updateDCSConfig} from '@/runtime/remote';
import {useAppState} from '@/runtime/util';
import {updateProfile} from './profile';
import {useUserService} from './useUserService';

const DELAY = 1_000;

let running = false;

async function sync(): Promise<void> {
  if (running) return;
  running = true;
  try {
    await afterInteractions();
    await Promise.all([updateProfile(), updateDCSConfig()]);
    showInAppMoEngageCampaign();
  } finally {
    running = false;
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
