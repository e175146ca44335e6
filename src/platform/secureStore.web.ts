/*
 * Keeps a store of texts in the browser's local storage, with each value encrypted under a hash of
 * the given key. The names of the entries stay readable: they begin with the store's id, by which
 * clearing finds them.
 */
import {xchacha20poly1305} from '@noble/ciphers/chacha.js';
import {managedNonce} from '@noble/ciphers/utils.js';
import {sha256} from '@noble/hashes/sha2.js';
import {utf8ToBytes} from '@noble/hashes/utils.js';
import {fromBase64, toBase64} from './base64.web';
import {type SecureStore} from './secureStore';

/**
 * Puts a fresh random nonce in front of each encrypted value and reads it back from there when
 * decrypting.
 */
const seal = managedNonce(xchacha20poly1305);

/** Local storage whose values only this build of the app can read. */
export function openSecureStore(id: string, encryptionKey: string): SecureStore {
  // The cipher needs exactly 32 bytes, which the hash yields from a key of any length.
  const secret = sha256(utf8ToBytes(encryptionKey));
  const cipher = () => seal(secret);
  const prefix = `${id}/`;
  const place = (key: string) => prefix + key;

  return {
    get(key) {
      const sealed = localStorage.getItem(place(key));
      if (sealed === null) return undefined;
      try {
        return new TextDecoder().decode(cipher().decrypt(fromBase64(sealed)));
      } catch {
        // Written under another build's key: as good as never written.
        return undefined;
      }
    },
    set: (key, value) =>
      localStorage.setItem(place(key), toBase64(cipher().encrypt(utf8ToBytes(value)))),
    delete: key => localStorage.removeItem(place(key)),
    // The names are listed before the first removal, so removing entries can't make the loop skip
    // one.
    clear: () =>
      Object.keys(localStorage)
        .filter(key => key.startsWith(prefix))
        .forEach(key => localStorage.removeItem(key)),
  };
}
