import * as SplashScreen from 'expo-splash-screen';

export const keepSplash = (): void => {
  SplashScreen.preventAutoHideAsync().catch(() => {}); // it has gone already
};

export function hideSplash({fade}: {fade: boolean}): void {
  SplashScreen.setOptions({fade});
  SplashScreen.hide();
}
