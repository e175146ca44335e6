import {useEffect} from 'react';
import {useStore} from 'zustand';
import {createUserPersistedStore, type Store} from './createStore';

const answers = new Map<string, Store<{data?: unknown}>>();

/** Read from the phone only where a screen needs it, not at the app's start. */
function answerOf(id: string) {
  const known = answers.get(id);
  if (known) return known;
  const answer = createUserPersistedStore<{data?: unknown}>({
    storageKey: `known/${id}`,
    initialState: {},
  });
  answers.set(id, answer);
  return answer;
}

/**
 * What hardly ever changes, such as the seller's warehouses: until the server has said it anew, the last visit's
 * answer stands for it.
 */
export function useLastKnown<Data>(id: string, data: Data | null): Data | null {
  const answer = answerOf(id);
  const kept = useStore(answer, state => state.data as Data | undefined);
  useEffect(() => {
    if (data != null) answer.setState({data});
  }, [answer, data]);
  return data ?? kept ?? null;
}
