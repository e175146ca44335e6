import {useEffect} from 'react';
import {useStore} from 'zustand';
import {createUserPersistedStore, type Store} from './createStore';

type Answer = Store<{data?: unknown}>;

const answers = new Map<string, Answer>();

/** Opened when it is first asked for: the app's start carries none of them. */
function answerOf(id: string): Answer {
  const answer: Answer =
    answers.get(id) ?? createUserPersistedStore({storageKey: `known/${id}`, initialState: {}});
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
