import {useEffect} from 'react';
import {useStore} from 'zustand';
import {createUserPersistedStore} from './createStore';

const answers = createUserPersistedStore<Record<string, unknown>>({
  storageKey: 'LAST_KNOWN',
  initialState: {},
});

/**
 * What hardly ever changes, such as the seller's warehouses: until the server has said it anew, the last visit's
 * answer stands for it.
 */
export function useLastKnown<Data>(id: string, data: Data | null): Data | null {
  const kept = useStore(answers, state => state[id] as Data | undefined);
  useEffect(() => {
    if (data != null) answers.setState({[id]: data});
  }, [id, data]);
  return data ?? kept ?? null;
}
