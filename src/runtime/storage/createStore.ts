import {createStore as createZustandStore, type StoreApi} from 'zustand/vanilla';
import {type SecureStore} from '@/platform/secureStore';
import {isRecord, parseJson} from '@/runtime/util';
import {deviceInstance, userInstance} from './instances';

/** A small reactive record. Screens follow it with `useStore(store, state => state.part)`. */
export type Store<State> = StoreApi<State>;

/** A store whose record outlives the app. */
export type PersistedStore<State> = Store<State> & {reset(): void};

interface PersistedOptions<State> {
  storageKey: string;
  initialState: State;
}

export const createStore = <State>(initialState: State): Store<State> =>
  createZustandStore<State>()(() => initialState);

function createPersistedStore<State>(
  instance: SecureStore,
  {storageKey, initialState}: PersistedOptions<State>,
): PersistedStore<State> {
  const stored = parseJson(instance.get(storageKey) ?? '', null);
  const store = createStore(
    isRecord(stored) ? ({...initialState, ...stored} as State) : initialState,
  );
  store.subscribe(state => {
    try {
      instance.set(storageKey, JSON.stringify(state));
    } catch {
      // A full disk must not keep the seller from working: the record lives until the app ends.
    }
  });
  return Object.assign(store, {reset: () => store.setState(initialState, true)});
}

/** For what belongs to the device: it survives logout. */
export const createDevicePersistedStore = <State>(options: PersistedOptions<State>) =>
  createPersistedStore(deviceInstance, options);

const userStores: {storageKey: string; reset(): void}[] = [];

/** For what belongs to the logged-in seller: it is reset at logout. */
export function createUserPersistedStore<State>(options: PersistedOptions<State>) {
  const store = createPersistedStore(userInstance, options);
  userStores.push({storageKey: options.storageKey, reset: store.reset});
  return store;
}

let sessionNumber = 0;

/**
 * Counts logins and logouts. A call remembers the number it started under; an answer that comes
 * under another number belongs to a session that is over and must not change this one.
 */
export const getSessionNumber = (): number => sessionNumber;
export const beginSession = (): number => ++sessionNumber;

const cleanUps = new Set<() => void>();

/** For what else holds a seller's data: memory stores, caches. It runs after the stores are reset. */
export const onUserReset = (cleanUp: () => void): void => void cleanUps.add(cleanUp);

/** Reset last and in this order, so that nobody sees a seller without a session. */
const LAST = ['USER_STORAGE', 'USER_HEADERS', 'DCS_CONFIG'];

/** Forgets the seller: nothing of theirs is left for the next one on this phone. */
export function resetAllUserStores(): void {
  beginSession();
  // Also the stores of features that were not opened since the app's start.
  userInstance.clear();
  const rank = ({storageKey}: {storageKey: string}) => LAST.indexOf(storageKey);
  [...userStores].sort((one, other) => rank(one) - rank(other)).forEach(store => store.reset());
  cleanUps.forEach(cleanUp => cleanUp());
}
