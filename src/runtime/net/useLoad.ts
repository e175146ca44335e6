import isEqual from 'fast-deep-equal';
import {useEffect, useState} from 'react';
import {useRenewal} from '@/runtime/renewal';
import {latestCall, useLatest} from '@/runtime/util';
import {type RequestError, type RequestResult} from './MakeRequest';
import {useLostAnswer} from './useLostAnswer';
import {type CallResult} from './useRequest';

export interface Loaded<Data> {
  /** Nothing is there to show yet. Not so while `reload` asks again for what is on screen. */
  loading: boolean;
  /** Never of other arguments than the present ones. Stays while and when a `reload` fails. */
  data: Data | null;
  error: RequestError | null;
  reload: () => Promise<CallResult<Data>>;
  /** For what the server says in answer to a change. */
  setData: (data: Data) => void;
}

/** What is asked for. It is a new record whenever the arguments change by content. */
interface Asked<Args> {
  args: Args;
}

interface Answer<Args, Data> {
  asked: Asked<Args>;
  data: Data | null;
  error: RequestError | null;
}

type Request<Args extends unknown[], Data> = (...args: Args) => Promise<RequestResult<Data>>;

function useAnswer<Args extends unknown[], Data>(
  request: Request<Args, Data>,
  args: Args,
): Loaded<Data> {
  const [asked, setAsked] = useState<Asked<Args>>({args});
  if (!isEqual(asked.args, args)) setAsked({args});
  const [newest, setAnswer] = useState<Answer<Args, Data> | null>(null);
  const answer = newest?.asked === asked ? newest : null;
  const latestRequest = useLatest(request);

  const [{load, cancel}] = useState(() => {
    const calls = latestCall();
    const load = async (asked: Asked<Args>): Promise<CallResult<Data>> => {
      const call = calls.begin();
      const result = await latestRequest.current(...asked.args);
      if (!calls.isCurrent(call)) return {error: 'CANCELLED'};
      setAnswer(before => {
        if (!result.error) return {asked, data: result.data, error: null};
        const data = before?.asked === asked ? before.data : null;
        return {asked, data, error: result.error};
      });
      return result;
    };
    return {load, cancel: calls.cancel};
  });
  useEffect(() => {
    void load(asked);
    return cancel;
  }, [asked, load, cancel]);

  const reload = () => {
    // What `setData` has just given may not be drawn yet.
    setAnswer(before =>
      before?.asked === asked && before.data != null ? {...before, error: null} : null,
    );
    return load(asked);
  };

  return {
    loading: answer === null,
    data: answer?.data ?? null,
    error: answer?.error ?? null,
    reload,
    setData(data) {
      // What was asked for before doesn't know of it.
      cancel();
      setAnswer({asked, data, error: null});
    },
  };
}

/**
 * What a screen begins with and keeps: a form to fill in, the server's texts and types. It is loaded at
 * first and whenever the arguments change, and not again when the seller has changed something.
 */
export function useLoadOnce<Args extends unknown[], Data>(
  request: Request<Args, Data>,
  ...args: Args
): Loaded<Data> {
  const loaded = useAnswer(request, args);
  useLostAnswer(loaded.error?.isLost, loaded.reload);
  return loaded;
}

/**
 * A record that a screen shows, loaded at first and whenever the arguments change, and asked for again
 * when the seller has changed it, or looks again after that failed:
 *
 *     const order = useLoad(fetchOrder, shipmentId);
 *     <TitledPage title="Order" request={order}>
 */
export function useLoad<Args extends unknown[], Data>(
  request: Request<Args, Data>,
  ...args: Args
): Loaded<Data> {
  const loaded = useAnswer(request, args);
  useRenewal(loaded.reload, !!loaded.error);
  return loaded;
}
