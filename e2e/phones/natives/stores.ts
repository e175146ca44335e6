/*
 * Gives the app's several storages a place in named stores of the phone. Each answers in the
 * manner its library expects: by callback, at once or by a promise. The encrypted stores stand
 * apart from the modules, because `nativeSide` hands them out as Nitro's hybrid objects.
 */
import {randomFillSync} from 'node:crypto';
import {existsSync, mkdirSync} from 'node:fs';
import {join} from 'node:path';
import {type RunningApp} from '../RunningApp';
import {filledUp, type Modules, tells} from './modules';

/**
 * The service is part of the key: 'token' in the service 'work' is kept as 'work:token'. A value
 * has to be read with the service it was written with, or the answer is null.
 */
interface KeyOptions {
  keychainService?: string;
}

/** The same name is another key in another service. */
const keyOf = (name: string, {keychainService = ''}: KeyOptions) => `${keychainService}:${name}`;

/** Where the app keeps texts, keys and cookies. */
export function stores({phone}: RunningApp): Modules {
  const texts = phone.store('texts');
  const keys = phone.store('keys');
  const cookies = phone.store('cookies');
  return {
    PlatformLocalStorage: {
      getAllKeys: tells(() => [...texts.keys()]),
      multiGet: tells((names: string[]) => names.map(name => [name, texts.get(name) ?? null])),
      multiSet: tells((pairs: [string, string][]) => pairs.forEach(pair => texts.set(...pair))),
      multiRemove: tells((names: string[]) => names.forEach(name => texts.delete(name))),
    },
    ExpoCrypto: {getRandomValues: randomFillSync},
    ExpoSecureStore: {
      getValueWithKeySync: (name: string, options: KeyOptions) =>
        keys.get(keyOf(name, options)) ?? null,
      // The value comes before the name here, unlike in most setters; both are strings, so the
      // compiler would not notice a swap.
      setValueWithKeySync: (value: string, name: string, options: KeyOptions) =>
        void keys.set(keyOf(name, options), value),
    },
    Cookies: {
      set: async (address: string, cookie: string) => void cookies.set(address, cookie),
      clear: async () => cookies.clear(),
    },
  };
}

interface StoreOptions {
  id: string;
  path?: string;
  encryptionKey: string;
}

/** The encrypted stores of texts, made by a library that brings a side of its own. */
export const encryptedStores = ({phone}: RunningApp): Partial<Record<string, object>> => ({
  MMKVPlatformContext: {getBaseDirectory: () => '/stores'},
  MMKVFactory: {
    initializeMMKV() {},
    existsMMKV: () => false,
    deleteMMKV: () => true,
    // The texts lie in `phone.store`; the folder merely marks that the store was opened with this
    // key. For id 'a' and key 'k1' it is `a/k1` below `path`. If it is missing, because it was
    // deleted or the key is new, the texts are cleared.
    createMMKV({id, path = phone.folder, encryptionKey}: StoreOptions) {
      const store = phone.store(id);
      // It goes with its folder, and can't be read by another key.
      const place = join(path, id, encryptionKey);
      // This has to come before `mkdirSync`, or the folder would always be there and nothing would
      // be cleared.
      if (!existsSync(place)) store.clear();
      mkdirSync(place, {recursive: true});
      return filledUp({
        id,
        // A getter, so that the count follows later changes.
        get length() {
          return store.size;
        },
        set: (key: string, value: string) => void store.set(key, value),
        // A missing key gives what the store gives, without the change to null that the other
        // storages make.
        getString: (key: string) => store.get(key),
        remove: (key: string) => store.delete(key),
        clearAll: () => store.clear(),
      });
    },
  },
});
