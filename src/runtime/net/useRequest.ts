import {useEffect, useState} from 'react';
import {latestCall, useLatest} from '@/runtime/util';
import {type RequestError, type RequestResult} from './MakeRequest';
import {readReply} from './readReply';
import {cacheEntry, type CacheOptions} from './requestCache';

export interface RequestState<Data> {
  loading: boolean;
  /** Stays while it is asked for again, and also when that fails. */
  data: Data | null;
  error: RequestError | null;
}

/** "CANCELLED": a newer call, `cancel` or leaving the screen came first. Then nothing is to be done. */
export type CallResult<Data> = RequestResult<Data> | {data?: undefined; error: 'CANCELLED'};

export interface RequestActions<Args extends unknown[], Data> {
  /** Sends one call and resolves with its own result. */
  fetch: (...args: Args) => Promise<CallResult<Data>>;
  /** `fetch`, where a call creates something. */
  submit: (...args: Args) => Promise<CallResult<Data>>;
  /** `fetch`, where a call changes something. */
  update: (...args: Args) => Promise<CallResult<Data>>;
  /** Drops the answer of every call under way. */
  cancel: () => void;
  /** Ends `loading` and clears `error` unless the change names them. */
  setState: (change: Partial<RequestState<Data>>) => void;
}

export interface RequestOptions {
  /** Keeps the results on the phone until the seller logs out. */
  cache?: CacheOptions;
}

/** Turns a reply's body into what the screen shows. */
type Parser<Body, Data> = (body: Body) => Data;

const asItIs = (body: unknown) => body as never;

type RequestFunction<Args extends unknown[], Body> = (
  ...args: Args
) => Promise<RequestResult<Body>>;

/**
 * A request as a screen uses it. Only the newest call changes the state.
 *
 *     const [order, {fetch}] = useRequest(fetchOrder);
 *     const [approval, {submit}] = useRequest(requestApproval);
 *     const {error} = await submit(brand);
 */
export function useRequest<Args extends unknown[], Body, Data>(
  request: RequestFunction<Args, Body>,
  options: RequestOptions & {parser: Parser<Body, Data>},
  initialState?: Partial<RequestState<NoInfer<Data>>>,
): [RequestState<Data>, RequestActions<Args, Data>];
export function useRequest<Args extends unknown[], Body>(
  request: RequestFunction<Args, Body>,
  options?: RequestOptions,
  initialState?: Partial<RequestState<NoInfer<Body>>>,
): [RequestState<Body>, RequestActions<Args, Body>];
export function useRequest<Args extends unknown[], Body, Data>(
  request: RequestFunction<Args, Body>,
  options: RequestOptions & {parser?: Parser<Body, Data>} = {},
  initialState?: Partial<RequestState<Data>>,
): [RequestState<Data>, RequestActions<Args, Data>] {
  const [state, replaceState] = useState<RequestState<Data>>({
    loading: false,
    data: null,
    error: null,
    ...initialState,
  });
  const latest = useLatest({request, ...options});

  // The same for the hook's whole life, so that an effect may name them without running again.
  const [actions] = useState((): RequestActions<Args, Data> => {
    const calls = latestCall();

    const setState = (change: Partial<RequestState<Data>>) =>
      replaceState(({data}) => ({loading: false, error: null, data, ...change}));

    const fetch = async (...args: Args): Promise<CallResult<Data>> => {
      const call = calls.begin();
      const {request, parser = asItIs, cache} = latest.current;
      const entry = cache && cacheEntry<Data>(cache, args);

      const kept = cache?.strategy === 'NETWORK_FIRST' ? undefined : entry?.read();
      setState(kept === undefined ? {loading: true} : {data: kept});
      if (kept !== undefined && cache?.strategy === 'CACHE_FIRST') return {data: kept};

      const result = readReply(await request(...args), parser);
      if (!calls.isCurrent(call)) return {error: 'CANCELLED'};
      if (result.error) {
        const instead = entry?.read();
        setState(instead === undefined ? {error: result.error} : {data: instead});
      } else {
        entry?.write(result.data);
        setState({data: result.data});
      }
      return result;
    };

    return {fetch, submit: fetch, update: fetch, cancel: calls.cancel, setState};
  });
  useEffect(() => actions.cancel, [actions]);

  return [state, actions];
}
