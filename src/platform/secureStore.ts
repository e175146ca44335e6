import {createMMKV} from 'react-native-mmkv';

/** A synchronous, encrypted store of texts. */
export interface SecureStore {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  delete(key: string): void;
  clear(): void;
}

export function openSecureStore(id: string, encryptionKey: string): SecureStore {
  const store = createMMKV({id, encryptionKey});
  return {
    get: key => store.getString(key),
    set: (key, value) => store.set(key, value),
    delete: key => void store.remove(key),
    clear: () => store.clearAll(),
  };
}
