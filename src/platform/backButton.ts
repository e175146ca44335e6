import {BackHandler} from 'react-native';

/** Returns true when the press is dealt with and goes no further. */
export type BackListener = () => boolean;

/** The newest listener is asked first. */
export function onBackButton(listener: BackListener): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const leaveApp = (): void => BackHandler.exitApp();
