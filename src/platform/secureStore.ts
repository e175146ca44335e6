import {Platform} from 'react-native';
import {bytesToHex} from '@noble/hashes/utils.js';
import {getRandomValues} from 'expo-crypto';
import {Directory, Paths} from 'expo-file-system';
import {AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem} from 'expo-secure-store';
import {createMMKV, deleteMMKV, existsMMKV} from 'react-native-mmkv';

/** A synchronous, encrypted store of texts. */
export interface SecureStore {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  delete(key: string): void;
  clear(): void;
}

/** An iPhone shares its documents with the Files app and with computers. */
const folder =
  Platform.OS === 'ios'
    ? new Directory(Paths.document.parentDirectory, 'Library', 'stores')
    : new Directory(Paths.document, 'stores');

/** Made by each phone for itself. It never leaves the phone, and work in the background needs it, too. */
function keyOfPhone(): string | undefined {
  const name = 'storage-key';
  const options = {keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY};
  try {
    const kept = getItem(name, options);
    if (kept) return kept;
    // Stores without their key came with a backup, from another phone: nobody reads them any more.
    if (folder.exists) folder.delete();
    const key = bytesToHex(getRandomValues(new Uint8Array(16)));
    setItem(name, key, options);
    return key;
  } catch {
    return undefined;
  }
}

const phoneKey = keyOfPhone();

/** As older builds did it: where the library puts a store, under a key that stands in the package. */
const openAsBefore = (id: string, encryptionKey: string) => createMMKV({id, encryptionKey});

function openUnderPhoneKey(id: string, encryptionKey: string, buildKey: string) {
  const path = decodeURI(folder.uri).replace('file://', '');
  const store = createMMKV({id, path, encryptionKey, encryptionType: 'AES-256'});
  if (!existsMMKV(id)) return store;
  if (store.length > 0) {
    // Taken over when the app started the last time. By now nothing has the old file open.
    deleteMMKV(id);
  } else {
    const old = openAsBefore(id, buildKey);
    store.importAllFrom(old);
    old.clearAll();
  }
  return store;
}

/** A phone that cannot keep a key goes on as before: its seller stays logged in. */
export function openSecureStore(id: string, buildKey: string): SecureStore {
  const store = phoneKey ? openUnderPhoneKey(id, phoneKey, buildKey) : openAsBefore(id, buildKey);
  return {
    get: key => store.getString(key),
    set: (key, value) => store.set(key, value),
    delete: key => void store.remove(key),
    clear: () => store.clearAll(),
  };
}
