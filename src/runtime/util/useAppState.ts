import {useSyncExternalStore} from 'react';
import {AppState, type AppStateStatus} from 'react-native';

function subscribe(onChange: () => void): () => void {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** "active" while the app is in the foreground. */
export const useAppState = (): AppStateStatus =>
  useSyncExternalStore(subscribe, () => AppState.currentState);
