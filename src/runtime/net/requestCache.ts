import {asyncStore} from '@/platform/asyncStore';
import {onUserReset} from '@/runtime/storage';
import {isRecord, parseJson} from '@/runtime/util';

const PREFIX = 'rc:';
const DAY = 86_400_000;

export interface CacheOptions {
  /** Names the request; its arguments tell its entries apart. */
  id: string;
  /**
   * "SWR" shows what is kept at once and what the server says when it comes; "CACHE_FIRST" asks the
   * server only when nothing is kept; "NETWORK_FIRST" shows what is kept only when the call fails.
   */
  strategy: 'SWR' | 'CACHE_FIRST' | 'NETWORK_FIRST';
  /** In days; "1d" when not given. */
  validity?: `${number}d`;
}

interface Entry {
  meta: CacheOptions & {ctime: number};
  data: unknown;
}

/** The whole cache, so that a screen's first drawing need not wait for the device. */
let entries = new Map<string, Entry>();

function isFresh(entry: unknown): entry is Entry {
  if (!isRecord(entry) || !isRecord(entry.meta)) return false;
  const {ctime, validity = '1d'} = entry.meta;
  return Date.now() <= Number(ctime) + parseFloat(String(validity)) * DAY;
}

const keyPart = (part: unknown): string =>
  typeof part === 'object' ? JSON.stringify(part) : String(part);

/** Where one call's result is kept. */
export function cacheEntry<Data>(options: CacheOptions, args: unknown[]) {
  const key = PREFIX + [options.id, ...args].map(keyPart).join('_');
  const owner = entries;
  return {
    read(): Data | undefined {
      const entry = entries.get(key);
      if (isFresh(entry)) return entry.data as Data;
      if (entries.delete(key)) asyncStore.removeItem(key).catch(() => {});
      return undefined;
    },
    write(data: Data): void {
      // An answer to the seller who has logged out since is nothing for the next one.
      if (owner !== entries) return;
      const entry: Entry = {meta: {...options, ctime: Date.now()}, data};
      entries.set(key, entry);
      asyncStore.setItem(key, JSON.stringify(entry)).catch(() => {});
    },
  };
}

const storedKeys = async () =>
  (await asyncStore.getAllKeys()).filter(key => key.startsWith(PREFIX));

async function load(): Promise<void> {
  const loaded = entries;
  const texts = await asyncStore.getMany(await storedKeys());
  for (const [key, text] of Object.entries(texts)) {
    const entry = parseJson(text ?? '', null);
    if (isFresh(entry) && !loaded.has(key)) loaded.set(key, entry);
  }
}

async function clear(): Promise<void> {
  entries = new Map();
  await asyncStore.removeMany(await storedKeys());
}

load().catch(() => {});
onUserReset(() => void clear().catch(() => {}));
