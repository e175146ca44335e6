import {useEffect} from 'react';
import {useStore} from 'zustand';
import {asyncStore} from '@/platform/asyncStore';
import {isRecord, parseJson} from '@/runtime/util';
import {createStore} from './createStore';

type Change = (value: unknown) => unknown;

const getString = (value: unknown): string =>
  isRecord(value) || Array.isArray(value) || value === null ? JSON.stringify(value) : String(value);

/** A text that is no JSON stands for itself. */
const parseString = (text: string): unknown => parseJson(text, text);

/** The one copy in memory of what is kept under a key; `value` is undefined while nothing is. */
function openValue(key: string) {
  const store = createStore<{value: unknown; isLoaded: boolean}>({
    value: undefined,
    isLoaded: false,
  });
  let early: Change[] = [];
  let reading: Promise<void> | undefined;

  const write = () =>
    // A full disk must not keep the seller from working: the value lives until the app ends.
    asyncStore.setItem(key, getString(store.getState().value)).catch(() => {});

  async function read() {
    const text = await asyncStore.getItem(key);
    const stored = text ? parseString(text) : undefined;
    const changes = early;
    early = [];
    store.setState({
      value: changes.reduce((value, change) => change(value), stored),
      isLoaded: true,
    });
    if (changes.length > 0) void write();
  }

  return {
    store,
    /** Reads once. A failed read is tried again by the next screen that needs the value. */
    load() {
      if (store.getState().isLoaded) return;
      reading ??= read()
        .catch(() => {})
        .finally(() => (reading = undefined));
    },
    change(change: Change) {
      const {value, isLoaded} = store.getState();
      store.setState({value: change(value)});
      if (isLoaded) void write();
      else early.push(change); // and is made once more on top of what is stored
    },
  };
}

const openValues = new Map<string, ReturnType<typeof openValue>>();

function valueOf(key: string) {
  const value = openValues.get(key) ?? openValue(key);
  openValues.set(key, value);
  return value;
}

/**
 * A value that outlives the app, in plain text: histories, "has been seen" marks, never a secret. All
 * screens that name the same key share it. `set` takes the new value, or what makes it from the old.
 */
export function useAsyncStorage<Value>(key: string, defaultValue: Value) {
  const {store, load, change} = valueOf(key);
  useEffect(load, [load]);
  const {value, isLoaded} = useStore(store);
  const orDefault = (stored: unknown) => (stored === undefined ? defaultValue : (stored as Value));
  const actions = {
    set: (next: Value | ((current: Value) => Value)) =>
      change(stored => (next instanceof Function ? next(orDefault(stored)) : next)),
    isLoaded: () => isLoaded,
  };
  return [orDefault(value), actions] as const;
}
