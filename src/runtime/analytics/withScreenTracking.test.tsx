import {render} from '@testing-library/react-native';
import {useEffect} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {moEngageCalls} from '@/platform/moengage.web';
import {registerPage, withScreenTracking} from '.';

const tracker = registerPage('Orders', 'Home');

const Orders = withScreenTracking(() => null, tracker);

/** The events that tell whether a screen is in view. */
function fakeScreen() {
  const listeners: Record<string, () => void> = {};
  let onAppState: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    onAppState = listener;
    return {remove: () => (onAppState = () => {})} as never;
  });
  return {
    navigation: {
      addListener(event: 'focus' | 'blur', listener: () => void) {
        listeners[event] = listener;
        return () => delete listeners[event];
      },
    },
    navigator: (event: 'focus' | 'blur') => listeners[event](),
    appState: (state: AppStateStatus) => onAppState(state),
  };
}

const pass = (milliseconds: number) => jest.advanceTimersByTime(milliseconds);

test('a page is opened before anything on it is reported', () => {
  const events: string[] = [];
  jest.spyOn(tracker, 'init').mockImplementation(() => void events.push('init'));
  const Screen = withScreenTracking(() => {
    useEffect(() => void events.push('load'), []);
    return null;
  }, tracker);
  render(<Screen />);
  expect(events).toEqual(['init', 'load']);
});

test('the time in view leaves out the background and other screens on top', () => {
  const screen = fakeScreen();
  const {unmount} = render(<Orders navigation={screen.navigation} />);
  pass(1_000);
  screen.appState('background');
  pass(60_000);
  screen.appState('active');
  pass(500);
  screen.navigator('blur');
  pass(30_000);
  screen.navigator('focus');
  pass(1_499);
  moEngageCalls.length = 0;
  unmount();
  expect(moEngageCalls).toEqual([
    {name: 'track', args: ['Orders_Home_View', {durationInSec: 2}, true]},
  ]);
});
