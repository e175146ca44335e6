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
const path = decodeURI(folder.uri).replace('file://', '');

/**
 * The build's own key is for stores of older builds, and for a phone that cannot keep a key: there the
 * seller works in stores of their own, until it can.
 */
export function openSecureStore(id: string, buildKey: string): SecureStore {
  const store = phoneKey
    ? createMMKV({id, path, encryptionKey: phoneKey, encryptionType: 'AES-256'})
    : createMMKV({id: `${id}-without-key`, path, encryptionKey: buildKey});
  if (existsMMKV(id)) takeOver(id, buildKey, store);
  return {
    get: key => store.getString(key),
    set: (key, value) => store.set(key, value),
    delete: key => void store.remove(key),
    clear: () => store.clearAll(),
  };
}

/** Older builds kept their stores where the library puts them. */
function takeOver(id: string, buildKey: string, store: ReturnType<typeof createMMKV>): void {
  if (store.length > 0) {
    // Taken over at an earlier start. By now nothing has the old file open.
    deleteMMKV(id);
    return;
  }
  const old = createMMKV({id, encryptionKey: buildKey});
  store.importAllFrom(old);
  old.clearAll();
}
