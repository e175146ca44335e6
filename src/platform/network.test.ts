/*
 * Plays the phone's network reports to onNetworkBack through the listener that the module hands to
 * the mocked expo-network.
 */
import {addNetworkStateListener} from 'expo-network';
import {onNetworkBack} from './network';

jest.unmock('./network');
jest.mock('expo-network', () => ({addNetworkStateListener: jest.fn()}));

/**
 * The module subscribes while it loads, so its listener is there before any test runs.
 */
const [[phoneTells]] = jest.mocked(addNetworkStateListener).mock.calls;
const tell = (isConnected: boolean) => phoneTells({isConnected, isInternetReachable: isConnected});

test('who waits hears of the next network once, also when it was gone before', () => {
  const [atStart, later] = [jest.fn(), jest.fn()];
  const stop = onNetworkBack(atStart);
  tell(true);
  expect(atStart).toHaveBeenCalledTimes(1);
  stop();

  // Without this loss the next report would be no change, and later would hear nothing.
  tell(false);
  onNetworkBack(later);
  tell(true);
  tell(true); // its signal has changed
  expect(later).toHaveBeenCalledTimes(1);
  expect(atStart).toHaveBeenCalledTimes(1);
});
