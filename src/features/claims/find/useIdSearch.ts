import {useEffect, useEffectEvent, useState} from 'react';
import {type PageTracker} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {TVG_GET_ORDER_SEARCH} from '../shared/requests';

/** From the last key to the search. */
const PAUSE = 300;

type Outcome = 'ERR' | 'NOT_FOUND' | 'FOUND';

interface IdSearchOptions {
  tracker: PageTracker;
  /** The id in what is typed; nothing while it can't be one. */
  readId: (text: string) => string | undefined;
  onResult?: (outcome: Outcome) => void;
}

/** Looks for returns while an id is typed, and shows only what was found for the present one. */
export function useIdSearch({tracker, readId, onResult}: IdSearchOptions) {
  const [text, setText] = useState('');
  const [asked, setAsked] = useState<string>();
  const [{data, loading, error}, {fetch}] = useGQLQuery(TVG_GET_ORDER_SEARCH, {lazy: true});
  const id = readId(text);

  const search = async (query: string) => {
    tracker.target('Input').plain();
    setAsked(query);
    const {data, error} = await fetch({query});
    if (error === 'CANCELLED') return;
    const isFound = data?.getOrderSearch?.return_item_list?.length;
    onResult?.(error ? 'ERR' : isFound ? 'FOUND' : 'NOT_FOUND');
  };
  const begin = useEffectEvent((query: string) => void search(query));
  useEffect(() => {
    if (!id) return;
    const waiting = setTimeout(() => begin(id), PAUSE);
    return () => clearTimeout(waiting);
  }, [id]);

  const isAnswered = id !== undefined && id === asked;
  return {
    text,
    setText,
    loading: isAnswered && loading,
    error: isAnswered && error,
    retry: () => id && void search(id),
    /** Nothing before the answer is there. */
    lines:
      isAnswered && !loading && !error ? (data?.getOrderSearch?.return_item_list ?? []) : undefined,
  };
}
