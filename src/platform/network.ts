import {addNetworkStateListener} from 'expo-network';

/** Tells each time that the phone has a network again. */
export function onNetworkBack(tell: () => void): () => void {
  let isGone = false;
  const subscription = addNetworkStateListener(({isConnected, isInternetReachable}) => {
    const isThere = isInternetReachable ?? isConnected ?? true;
    if (isGone && isThere) tell();
    isGone = !isThere;
  });
  return () => subscription.remove();
}
