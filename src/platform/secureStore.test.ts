/*
 * Checks where the session's store lies, which key opens it, and how it moves there from the older
 * place. The mocked file system, key store and MMKV all work on one shared phone, so each start
 * finds what the one before left behind. The module chooses its folder and fetches its key while
 * it loads; that is why every start loads it anew, and why the tests change the phone between
 * starts.
 */
import type * as ReactNative from 'react-native';
import type * as OnPhones from './secureStore';

interface StoreFile {
  key: string;
  values: Map<string, string>;
}

/** Files by their place, and what the phone's own key store keeps. */
const mockPhone = {
  files: new Map<string, StoreFile>(),
  keychain: new Map<string, {value: string; readableWhileLocked: boolean}>(),
  canKeepKeys: true,
  isLocked: false,
};

jest.mock('expo-file-system', () => {
  class Directory {
    readonly uri: string;
    constructor(...parts: (string | Directory)[]) {
      this.uri = parts.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get parentDirectory() {
      return new Directory(this.uri.replace(/\/[^/]*$/, ''));
    }
    /**
     * Folders aren't recorded: one exists as long as a file's path begins with its address. The
     * closing slash keeps a folder from claiming a neighbour whose name merely starts the same.
     */
    private get names() {
      return [...mockPhone.files.keys()].filter(name =>
        `file://${name}`.startsWith(`${this.uri}/`),
      );
    }
    get exists() {
      return this.names.length > 0;
    }
    delete() {
      this.names.forEach(name => mockPhone.files.delete(name));
    }
  }
  return {Directory, Paths: {document: new Directory('file:///app/Documents')}};
});

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
}));

jest.mock('expo-secure-store', () => {
  // Reading and writing both fail, which leaves the module without a phone key and sends it to the
  // older place.
  const refuse = () => {
    if (!mockPhone.canKeepKeys) throw new Error('The key store is broken');
  };
  const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 1;
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    getItem(name: string) {
      refuse();
      const kept = mockPhone.keychain.get(name);
      // Only a key that was saved with the after-first-unlock option can be read on a locked
      // phone.
      if (kept && mockPhone.isLocked && !kept.readableWhileLocked) throw new Error('Locked');
      return kept?.value ?? null;
    },
    setItem(name: string, value: string, options?: {keychainAccessible?: number}) {
      refuse();
      const readableWhileLocked =
        options?.keychainAccessible === AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
      mockPhone.keychain.set(name, {value, readableWhileLocked});
    },
  };
});

jest.mock('react-native-mmkv', () => {
  const place = (id: string, path = '/app/Documents/mmkv') => `${path}/${id}`;
  return {
    // Looks in the default folder alone, so a store that was opened under a path of its own
    // doesn't count as an old one.
    existsMMKV: (id: string) => mockPhone.files.has(place(id)),
    deleteMMKV: (id: string) => mockPhone.files.delete(place(id)),
    createMMKV({id, path, encryptionKey: key}: {id: string; path?: string; encryptionKey: string}) {
      const name = place(id, path);
      const file = mockPhone.files.get(name) ?? {key, values: new Map<string, string>()};
      mockPhone.files.set(name, file);
      // A file keeps the key that first opened it. Opening it with another fails the test at once,
      // instead of showing an empty store.
      if (file.key !== key) throw new Error(`${name} is unreadable`);
      return {
        values: file.values,
        get length() {
          return file.values.size;
        },
        getString: (field: string) => file.values.get(field),
        set: (field: string, value: string) => file.values.set(field, value),
        clearAll: () => file.values.clear(),
        importAllFrom: (other: StoreFile) =>
          other.values.forEach((value, field) => file.values.set(field, value)),
      };
    },
  };
});

/** The store of a seller's session, as an iPhone opens it when the app starts. */
function start() {
  let store: OnPhones.SecureStore | undefined;
  jest.isolateModules(() => {
    // Must come before the store is loaded, and within the same isolated registry: the module
    // reads the platform only once, while it loads.
    jest.requireActual<typeof ReactNative>('react-native').Platform.OS = 'ios';
    store = jest
      .requireActual<typeof OnPhones>('./secureStore')
      .openSecureStore('user-storage', 'build-key');
  });
  return store!;
}

const sharedFiles = () =>
  [...mockPhone.files].filter(([name]) => name.startsWith('/app/Documents'));

beforeEach(() => {
  mockPhone.files.clear();
  mockPhone.keychain.clear();
  mockPhone.canKeepKeys = true;
  mockPhone.isLocked = false;
});

test('the session lies outside what an iPhone shares, under a key that no other phone has', () => {
  start().set('session', 'S1');
  expect(start().get('session')).toBe('S1');
  expect(sharedFiles()).toEqual([]);
  const [{key}] = mockPhone.files.values();
  // Sixteen random bytes, written as two hex digits each.
  expect(key).toMatch(/^[0-9a-f]{32}$/);

  // With neither files nor keys left, the next start is that of another phone.
  mockPhone.files.clear();
  mockPhone.keychain.clear();
  start().set('session', 'S2');
  expect([...mockPhone.files.values()][0].key).not.toBe(key);
});

test('a seller who updates from an older build stays logged in, and no copy stays behind', () => {
  const values = new Map([['session', 'S1']]);
  mockPhone.files.set('/app/Documents/mmkv/user-storage', {key: 'build-key', values});
  expect(start().get('session')).toBe('S1');
  // The first start copies the values and empties the old file, but leaves the file itself in
  // place.
  expect(values.size).toBe(0);
  // This second start finds the new store filled and deletes the old file; before it, the check
  // below would fail.
  expect(start().get('session')).toBe('S1');
  expect(sharedFiles()).toEqual([]);
});

test("another phone's stores, from a backup, are replaced: their key stayed there", () => {
  start().set('session', 'S1');
  // A backup brings the files without the key. The module has to delete the folder before it makes
  // a new key, or the old file would refuse to open.
  mockPhone.keychain.clear();
  const store = start();
  expect(store.get('session')).toBeUndefined();
  store.set('session', 'S2');
  expect(start().get('session')).toBe('S2');
});

test('a phone that cannot keep a key keeps its seller, and moves once it can', () => {
  mockPhone.canKeepKeys = false;
  // Without a phone key the session goes to the older place, under the build key.
  start().set('session', 'S1');
  expect(start().get('session')).toBe('S1');
  mockPhone.canKeepKeys = true;
  // The first start with a key copies the session over; the second removes the old file.
  expect(start().get('session')).toBe('S1');
  expect(start().get('session')).toBe('S1');
  expect(sharedFiles()).toEqual([]);
});

test('work in the background finds the session while the phone is locked', () => {
  start().set('session', 'S1');
  // If the key were unreadable now, the module would fall back to the older place and find no
  // session there.
  mockPhone.isLocked = true;
  expect(start().get('session')).toBe('S1');
});
