import {useAsyncStorage, useStore} from '@/runtime/storage';
import {sellerStore} from '@/runtime/stores';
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

const isEntry = (entry: unknown): entry is SearchHistoryEntry =>
  isRecord(entry) && typeof entry.value === 'string';

const entriesOf = (stored: unknown, seller?: string) =>
  Array.isArray(stored) ? stored.filter(isEntry).filter(entry => entry.seller === seller) : [];

const without = (entries: SearchHistoryEntry[], value: string) =>
  entries.filter(entry => entry.value !== value);

/** The seller's latest searches on this phone, newest first. */
export function useSearchHistory(storageKey: string) {
  const [stored, {set}] = useAsyncStorage<unknown>(storageKey, []);
  const seller = useStore(sellerStore, ({sellerData}) => sellerData?.seller_id);
  const actions = {
    add(value: string, label?: string) {
      if (!value.trim()) return;
      const entry = {ctime: Date.now(), value, label, seller};
      set((entries: unknown) =>
        [entry, ...without(entriesOf(entries, seller), value)].slice(0, MAX_ENTRIES),
      );
    },
    remove: (value: string) =>
      set((entries: unknown) => without(entriesOf(entries, seller), value)),
    clearAll: () => set([]),
  };
  return [{history: entriesOf(stored, seller)}, actions] as const;
}
