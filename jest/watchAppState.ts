import {act} from '@testing-library/react-native';
import {AppState, type AppStateStatus} from 'react-native';

/**
 * Takes the seller out of the app and back. Before anything is drawn:
 *
 *     const goTo = watchAppState();
 *     ...
 *     await goTo('background');
 */
export function watchAppState() {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return {remove() {}};
  });
  AppState.currentState = 'active';
  return (state: 'active' | 'background') =>
    act(async () => {
      AppState.currentState = state;
      listeners.forEach(tell => tell(state));
    });
}
