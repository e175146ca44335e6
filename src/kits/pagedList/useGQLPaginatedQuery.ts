import {useQuery} from '@apollo/client/react';
import {useEffect, useState} from 'react';
import {graphQLClient} from '@/runtime/graphql';
import {type RequestError, useLostAnswer} from '@/runtime/net';
import {useRenewal} from '@/runtime/renewal';
import {getSessionNumber} from '@/runtime/storage';
import {latestCall, oneAtATime} from '@/runtime/util';
import {type PagedList} from './pagedList';

interface Progress<Filter> {
  /** Which list is asked for; none before the first `refresh`. */
  query: Filter | null;
  loading: boolean;
  nextLoading: boolean;
  error: RequestError | null;
  nextError: RequestError | null;
  hasMore: boolean;
  /** The newest page, and how many rows there were with it. */
  pageNo: number;
  rowCount: number;
}

const notBegun: Progress<never> = {
  query: null,
  loading: false,
  nextLoading: false,
  error: null,
  nextError: null,
  hasMore: false,
  pageNo: 0,
  rowCount: 0,
};

/**
 * A list of GraphQL records that grows by pages, as `GQLPaginatedList` takes it. It shows what the
 * cache holds, and asks again when the seller has changed something.
 *
 *     const request = useGQLPaginatedQuery(offers);
 *     <GQLPaginatedList {...request} params={{tagName}} renderItem={...} />
 *
 * Where rows leave the server before they leave the list, `settled` ends once both hold the same.
 */
export function useGQLPaginatedQuery<Filter, Page, Row>(
  list: PagedList<Filter, Page, Row>,
  settled?: () => Promise<void>,
) {
  const [progress, show] = useState<Progress<Filter>>(notBegun);
  const {query, loading, error, hasMore, rowCount} = progress;
  const {data: reply} = useQuery(list.document, {
    client: graphQLClient,
    variables: query ? list.getVariables(query) : {},
    skip: !query,
    fetchPolicy: 'cache-only',
    returnPartialData: true,
  });

  const [actions] = useState(() => {
    const calls = latestCall();
    let current: Progress<Filter> = notBegun;
    let pageUnderWay: Promise<void> | null = null;
    /** The records have changed since the pages came. */
    let isStale = false;
    const set = (change: Partial<Progress<Filter>>) => {
      current = {
        ...current,
        loading: false,
        nextLoading: false,
        error: null,
        nextError: null,
        ...change,
      };
      show(current);
    };

    const cancel = () => {
      pageUnderWay = null;
      isStale = false;
      calls.cancel();
    };

    /** All rows behind one that has left have moved up on the server. */
    const nextPageOf = (query: Filter) => {
      const held = list.readRows(query).length;
      const hasLost = held < current.rowCount;
      return hasLost ? Math.floor(held / list.pageSize) + 1 : current.pageNo + 1;
    };

    const load = async (query: Filter, isFirst: boolean): Promise<void> => {
      const call = calls.begin();
      const session = getSessionNumber();
      const pageNo = isFirst ? 1 : nextPageOf(query);
      const {data: page, error} = await list.fetchPage(query, pageNo);
      if (!isFirst) await settled?.();
      if (!calls.isCurrent(call)) return undefined;
      if (getSessionNumber() !== session) return cancel();
      // Rows have left while it was on its way.
      if (!error && !isFirst && nextPageOf(query) !== pageNo) return load(query, isFirst);
      pageUnderWay = null;
      if (error) return set(isFirst ? {error} : {nextError: error});
      page.join();
      set({hasMore: page.hasMore, pageNo, rowCount: list.readRows(query).length});
      return undefined;
    };

    const refresh = async (query: Filter): Promise<void> => {
      isStale = false;
      set({query, loading: true});
      await (pageUnderWay = load(query, true));
    };

    const renewPages = async (query: Filter) => {
      const call = calls.begin();
      const session = getSessionNumber();
      const pages = [];
      do {
        const {data: page, error} = await list.fetchPage(query, pages.length + 1);
        if (!calls.isCurrent(call)) return;
        if (getSessionNumber() !== session) return cancel();
        if (error) {
          isStale = false;
          return set({error});
        }
        pages.push(page);
        page.join(true);
      } while (pages.length < current.pageNo && pages.at(-1)?.hasMore);
      isStale = false;
      pages.forEach(page => page.join());
      set({
        hasMore: !!pages.at(-1)?.hasMore,
        pageNo: pages.length,
        rowCount: list.readRows(query).length,
      });
    };

    /** Asks again for all that is held; it stands until the answer is there. */
    const renew = oneAtATime(async () => {
      isStale = true;
      // A pull begins the list anew at the same moment: that is enough.
      await null;
      // A page that the seller waits for goes first.
      while (isStale && current.query) {
        if (pageUnderWay) await pageUnderWay;
        else if (current.pageNo > 0) await renewPages(current.query);
        else await refresh(current.query);
      }
    });

    return {
      renew,
      /** Asks for the list from its start. What is held of it stays until the answer is there. */
      refresh,
      /** Asks for the next page, or the one that failed; nothing while a page is on its way. */
      next: async (query: Filter) => {
        if (pageUnderWay) return;
        set({nextLoading: true});
        await (pageUnderWay = load(query, false));
      },
      cancel,
    };
  });
  useEffect(() => actions.cancel, [actions]);
  useRenewal(actions.renew, !!error);
  useLostAnswer(progress.nextError?.isLost, () => query && actions.next(query));

  const page = list.getPage(reply);
  const rows = list.getRows(reply);
  const isUsedUp = !loading && !error && hasMore && rowCount > 0 && rows.length === 0;
  useEffect(() => {
    if (isUsedUp && query) void actions.refresh(query);
  }, [isUsedUp, query, actions]);

  return {
    request: {...progress, loading: loading && !page, data: page ?? null},
    actions,
    helpers: {getList: () => rows as Row[], hasMore: () => hasMore},
  };
}
