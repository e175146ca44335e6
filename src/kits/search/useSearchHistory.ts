import {useAsyncStorage} from '@/runtime/storage';
import {getSellerData} from '@/runtime/stores';
import {isRecord} from '@/runtime/util';

export interface SearchHistoryEntry {
  /** When it was last searched for, in milliseconds. */
  ctime: number;
  /** The text as it was submitted. There is one entry for each. */
  value: string;
  /** What the seller reads in place of the value. */
  label?: string;
  /** Who searched: another seller on this phone doesn't see it. */
  seller?: string;
}

const MAX_ENTRIES = 8;

const thisSeller = () => getSellerData()?.seller_id;

const isOwnEntry = (entry: unknown): entry is SearchHistoryEntry =>
  isRecord(entry) && typeof entry.value === 'string' && entry.seller === thisSeller();

const entriesOf = (stored: unknown) => (Array.isArray(stored) ? stored.filter(isOwnEntry) : []);

const without = (entries: SearchHistoryEntry[], value: string) =>
  entries.filter(entry => entry.value !== value);

/** The seller's latest searches on this phone, newest first. */
export function useSearchHistory(storageKey: string) {
  const [stored, {set}] = useAsyncStorage<unknown>(storageKey, []);
  const actions = {
    add(value: string, label?: string) {
      if (!value.trim()) return;
      const entry = {ctime: Date.now(), value, label, seller: thisSeller()};
      set((entries: unknown) =>
        [entry, ...without(entriesOf(entries), value)].slice(0, MAX_ENTRIES),
      );
    },
    remove: (value: string) => set((entries: unknown) => without(entriesOf(entries), value)),
    clearAll: () => set([]),
  };
  return [{history: entriesOf(stored)}, actions] as const;
}
