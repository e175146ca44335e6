import {type ReactNode, useEffect, useState} from 'react';
import {Platform} from 'react-native';
import {hideSplash} from '@/platform/splash';
import {setup} from './setup';

const HIDE_SPLASH_AT = [5_000, 10_000];

/** Draws nothing until the app is ready; then the app, whatever became of the setup. */
export function AppBootUp({children}: {children: ReactNode}) {
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const start = () => void setup().finally(() => setReady(true));
    start();

    let isHidden = false;
    const hide = () => {
      if (isHidden) return;
      try {
        hideSplash({fade: Platform.OS !== 'android'});
      } catch {
        return; // the next timer tries again
      }
      isHidden = true;
      // A second time for what came late: remote values, campaigns that nobody listened to yet, or all
      // of it, where the phone never answered the first time.
      start();
    };
    const timers = HIDE_SPLASH_AT.map(delay => setTimeout(hide, delay));
    return () => timers.forEach(clearTimeout);
  }, []);

  return isReady ? children : null;
}
