import {useEffect, useEffectEvent} from 'react';
import {type PageTracker} from '@/runtime/analytics';
import {query} from '@/runtime/graphql';
import {readReply, useLoad} from '@/runtime/net';
import {useDebouncedInput} from '@/ui/select';
import {TVG_GET_ORDER_SEARCH} from '../shared/requests';

/** From the last key to the search. */
const PAUSE = 300;

interface IdSearchOptions {
  tracker: PageTracker;
  /** The id in what is typed; nothing while it can't be one. */
  readId: (text: string) => string | undefined;
  onResult?: (outcome: 'ERR' | 'NOT_FOUND' | 'FOUND') => void;
}

/** Looks for returns while an id is typed, and shows only what was found for the present one. */
export function useIdSearch({tracker, readId, onResult}: IdSearchOptions) {
  const [{value: text, delayedVal}, {setValue: setText}] = useDebouncedInput('', PAUSE);

  const search = async (id?: string) =>
    id
      ? readReply(
          await query(TVG_GET_ORDER_SEARCH, {query: id}),
          ({getOrderSearch}) => getOrderSearch?.return_item_list ?? [],
        )
      : {data: []};
  const asked = readId(delayedVal);
  const {loading, data, error, reload} = useLoad(search, asked);

  // What is found is asked for again by itself: that is no search of the seller's.
  useEffect(() => {
    if (asked) tracker.target('Input').plain();
  }, [asked, tracker]);
  const outcome = data ? (data.length ? 'FOUND' : 'NOT_FOUND') : error && 'ERR';
  const tell = useEffectEvent(() => asked && outcome && onResult?.(outcome));
  useEffect(() => void tell(), [outcome]);

  const isAsked = asked !== undefined && asked === readId(text);
  return {
    text,
    setText,
    loading: isAsked && loading,
    error: isAsked && !data && error,
    retry: reload,
    /** Nothing before the answer is there. */
    lines: (isAsked && data) || undefined,
  };
}
