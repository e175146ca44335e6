import {addNetworkStateListener} from 'expo-network';

const listeners = new Set<() => void>();

/** Until the phone tells, there may be none: it says nothing at a start without one. */
let isGone = true;

// Watched from the start: who waits for a network only begins once it is gone.
addNetworkStateListener(({isConnected, isInternetReachable}) => {
  const isThere = isInternetReachable ?? isConnected ?? true;
  if (isGone && isThere) listeners.forEach(tell => tell());
  isGone = !isThere;
});

/** Tells each time that the phone has a network again. */
export function onNetworkBack(tell: () => void): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}
