import {useEffect, useState} from 'react';
import {
  NetworkStatus,
  type ErrorLike,
  type OperationVariables,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import {useLazyQuery} from '@apollo/client/react';
import {type CallResult, type RequestError, type RequestResult} from '@/runtime/net';
import {useRenewal} from '@/runtime/renewal';
import {getSessionNumber} from '@/runtime/storage';
import {latestCall, useLatest} from '@/runtime/util';
import {graphQLClient} from './client';
import {resultOf} from './query';

export interface GQLQueryState<Data> {
  /** Nothing is there to show yet. */
  loading: boolean;
  /** Stays while the same is asked for again, and also when that fails. */
  data: Data | null;
  error: (ErrorLike & RequestError) | null;
  fetchingMore: boolean;
  refetching: boolean;
  networkStatus: NetworkStatus;
  /** Asks the same again, as a page's RETRY does. */
  reload: () => Promise<CallResult<Data>>;
}

type GQLQuery<Data, Variables, FetchArguments extends unknown[]> = [
  GQLQueryState<Data>,
  {
    /** Asks the server, with these variables laid over the last ones. */
    fetch: (...variables: FetchArguments) => Promise<CallResult<Data>>;
    /** Asks for a further page, which the list's cache policy joins to the earlier ones. */
    fetchMore: (options: {variables: Partial<Variables>}) => Promise<RequestResult<Data>>;
  },
];

interface Options<Data> {
  /**
   * For texts, types and configuration, and for what a form begins with: once known, it is not asked for
   * again. All else shows what is held, then asks, and asks again when the seller has changed something.
   */
  stands?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
  /** For what is made anew each time, such as a code that is good once. */
  changes?: 'nothing if sent twice';
  /** Waits for the first `fetch`; other queries begin when the screen shows. */
  lazy?: boolean;
  onCompleted?: (data: NoInfer<Data>) => void;
  onError?: (error: RequestError) => void;
}

/**
 * A query as a screen uses it. Its document says what it takes and gives:
 *
 *     const GET_REWARD: GetRewardDocument = gql`...`; // its type is written by `npm run codegen`
 *     const [reward, {fetch}] = useGQLQuery(GET_REWARD, {variables: {rewardId}});
 *
 * The cache takes records of one type and `id` for the same. Rows whose ids count only within their
 * list, as those of menus and banners do, ask for `rowId: id`.
 */
export function useGQLQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: Options<Data> & {variables: NoInfer<Variables>},
): GQLQuery<Data, Variables, [variables?: Partial<Variables>]>;
export function useGQLQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: Options<Data> & {lazy: true},
): GQLQuery<
  Data,
  Variables,
  object extends Variables ? [variables?: Variables] : [variables: Variables]
>;
export function useGQLQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables> & TypedDocumentNode<Data, object>,
  options?: Options<Data>,
): GQLQuery<Data, Variables, [variables?: Partial<Variables>]>;
export function useGQLQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: Options<Data> & {variables?: Variables} = {},
): GQLQuery<Data, Variables, [variables?: Partial<Variables>]> {
  const {lazy = false, stands = false} = options;
  const {fetchPolicy = stands ? 'cache-first' : 'cache-and-network'} = options;
  const [execute, result] = useLazyQuery(query, {
    client: graphQLClient,
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const latest = useLatest(options);

  const [{fetch, cancel}] = useState(() => {
    const calls = latestCall();
    let hasBegun = false;

    const fetch = async (given?: Partial<Variables>): Promise<CallResult<Data>> => {
      const call = calls.begin();
      const session = getSessionNumber();
      const answer = hasBegun
        ? result.refetch(given)
        : execute({
            variables: {...latest.current.variables, ...given} as Variables,
            context: {changes: latest.current.changes},
          });
      hasBegun = true;
      const outcome = await resultOf(answer);
      if (!calls.isCurrent(call) || getSessionNumber() !== session) return {error: 'CANCELLED'};
      if (outcome.error) latest.current.onError?.(outcome.error);
      else latest.current.onCompleted?.(outcome.data);
      return outcome;
    };
    return {fetch, cancel: calls.cancel};
  });
  useEffect(() => {
    if (!lazy) void fetch();
    return cancel;
  }, [lazy, fetch, cancel]);

  const {data = null, networkStatus, called} = result;
  const error = (result.error ?? null) as GQLQueryState<Data>['error'];
  useRenewal(() => (error || !(lazy || stands) ? fetch() : undefined), !!error);
  const state = {
    // Before the first drawing nothing has been asked yet, but will be.
    loading: !data && (result.loading || (!lazy && !called)),
    data,
    error,
    fetchingMore: networkStatus === NetworkStatus.fetchMore,
    refetching: networkStatus === NetworkStatus.refetch,
    networkStatus,
    reload: () => fetch(),
  };
  return [state, {fetch, fetchMore: options => resultOf(result.fetchMore(options))}];
}
