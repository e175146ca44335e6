export {
  beginSession,
  createDevicePersistedStore,
  createStore,
  createUserPersistedStore,
  getSessionNumber,
  onUserReset,
  resetAllUserStores,
} from './createStore';
export {useStore} from 'zustand';
export {deleteFromDeviceStorage, getDeviceStorage, setDeviceStorage} from './rawStorage';
export {useAsyncStorage} from './useAsyncStorage';
export {useLastKnown} from './useLastKnown';
export {withinSession} from './withinSession';
