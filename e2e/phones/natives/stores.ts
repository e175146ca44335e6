import {randomFillSync} from 'node:crypto';
import {type RunningApp} from '../RunningApp';
import {filledUp, type Modules, tells} from './modules';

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
      getValueWithKeySync: (name: string) => keys.get(name) ?? null,
      setValueWithKeySync: (value: string, name: string) => void keys.set(name, value),
    },
    Cookies: {
      set: async (address: string, cookie: string) => void cookies.set(address, cookie),
      clear: async () => cookies.clear(),
    },
  };
}

/** The encrypted stores of texts, made by a library that brings a side of its own. */
export const encryptedStores = ({phone}: RunningApp): Partial<Record<string, object>> => ({
  MMKVPlatformContext: {getBaseDirectory: () => '/stores'},
  MMKVFactory: {
    initializeMMKV() {},
    existsMMKV: () => false,
    deleteMMKV: () => true,
    createMMKV({id}: {id: string}) {
      const store = phone.store(id);
      return filledUp({
        id,
        get length() {
          return store.size;
        },
        set: (key: string, value: string) => void store.set(key, value),
        getString: (key: string) => store.get(key),
        remove: (key: string) => store.delete(key),
        clearAll: () => store.clear(),
      });
    },
  },
});
