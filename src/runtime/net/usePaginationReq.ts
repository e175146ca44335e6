import {useEffect, useState} from 'react';
import {useRenewal} from '@/runtime/renewal';
import {onUserReset} from '@/runtime/storage';
import {latestCall, oneAtATime, useLatest} from '@/runtime/util';
import {
  firstPageOf,
  listRows,
  type Concatenator,
  type ListMap,
  renewedAbove,
  withoutItem,
} from './listMap';
import {type RequestError, type RequestResult} from './MakeRequest';
import {readReply} from './readReply';
import {onRowChange, type RowChange} from './rows';
import {useLostAnswer} from './useLostAnswer';

export interface PaginationReqState<List> {
  /** The first page is on its way, and nothing is there to show. */
  loading: boolean;
  /** A further page is loading. */
  nextLoading: boolean;
  error: RequestError | null;
  /** A further page failed; the rows so far stand. */
  nextError: RequestError | null;
  /**
   * The list for the present arguments. What was shown of it before stands until its new first page is
   * there, also when that fails.
   */
  data: List | null;
}

type Change<State> = Partial<State> | ((state: State) => Partial<State>);

type FetchPage<PageKey, Args extends unknown[], Page> = (
  key: PageKey,
  ...args: Args
) => Promise<RequestResult<Page>>;

/** What the kit's `Pagination` takes, spread: `<Pagination {...orders} params={query} ... />`. */
export interface PagedRequest<Item, Data, Args extends unknown[]> {
  request: PaginationReqState<ListMap<Item, Data>>;
  actions: {
    /** Loads the first page anew, whatever is under way. */
    refresh: (...args: Args) => Promise<void>;
    /**
     * Loads the next page, or the one that failed; nothing while a page is on its way. Resolves with
     * what went wrong, if the list still waits for that page.
     */
    next: (...args: Args) => Promise<RequestError | undefined>;
    /** Loads all pages so far anew, one after the other. Old rows stand until theirs has come. */
    renew: () => Promise<void>;
    cancel: () => void;
    /** For a row that has left this list, and no other. */
    removeItem: (id: string) => void;
    /** Ends loading and clears errors unless the change names them. */
    setState: (change: Change<PaginationReqState<ListMap<Item, Data>>>) => void;
  };
  helpers: {getList: () => Item[]; hasMore: () => boolean};
}

/** What was last shown for which arguments. */
type Lists = Map<string, ListMap<unknown> | null>;

const changeAll = (lists: Lists, change: RowChange) =>
  lists.forEach((list, args) => lists.set(args, list && change(list)));

/** By the function that fetches their pages. */
const keptLists = new Map<object, {lists: Lists; concatenator: unknown}>();
onUserReset(() => keptLists.clear());
// Rows change while no screen shows them, too: an answer comes after the seller has left.
onRowChange((changed, change) =>
  keptLists.forEach(({lists, concatenator}) => {
    if (concatenator === changed) changeAll(lists, change);
  }),
);

/** The lists of a function that fetches pages, as the last visit left them. */
function listsKeptFor(fetchPage: object, concatenator: unknown): Lists {
  const {lists} = keptLists.get(fetchPage) ?? {lists: new Map() as Lists};
  keptLists.set(fetchPage, {lists, concatenator});
  return lists;
}

const idle = {loading: false, nextLoading: false, error: null, nextError: null, data: null};

/**
 * A list that comes in pages, told by their numbers from 1, or by the id that the page before gave. It
 * is asked for again, as far as it goes, when the seller has changed its records:
 *
 *     const orders = usePaginationReq(fetchOrders, {
 *       concatenator,
 *       getPageId: page => page.next_page_id,
 *     });
 *     <Pagination {...orders} params={query} refreshOnMount renderItem={...} />
 *
 * One that `isKept` is there at once when the seller opens its screen again, until its new first page
 * comes. Its `fetchPage` is then the same function at each visit.
 */
export function usePaginationReq<Page, Item, Data, Args extends unknown[]>(
  fetchPage: FetchPage<string | null, Args, Page>,
  options: {
    concatenator: Concatenator<Page, ListMap<Item, Data>>;
    getPageId: (page: Page) => string | null | undefined;
    isKept?: boolean;
  },
  initialState?: Partial<PaginationReqState<ListMap<NoInfer<Item>, NoInfer<Data>>>>,
): PagedRequest<Item, Data, Args>;
export function usePaginationReq<Page, Item, Data, Args extends unknown[]>(
  fetchPage: FetchPage<number, Args, Page>,
  options: {concatenator: Concatenator<Page, ListMap<Item, Data>>; isKept?: boolean},
  initialState?: Partial<PaginationReqState<ListMap<NoInfer<Item>, NoInfer<Data>>>>,
): PagedRequest<Item, Data, Args>;
export function usePaginationReq<Page, Item, Data, Args extends unknown[]>(
  fetchPage: FetchPage<never, Args, Page>,
  options: {
    concatenator: Concatenator<Page, ListMap<Item, Data>>;
    getPageId?: (page: Page) => string | null | undefined;
    isKept?: boolean;
  },
  initialState?: Partial<PaginationReqState<ListMap<Item, Data>>>,
): PagedRequest<Item, Data, Args> {
  type State = PaginationReqState<ListMap<Item, Data>>;
  const [request, show] = useState<State>({...idle, ...initialState});
  const latest = useLatest({fetchPage, ...options});

  const [{askForNext, changeRows, actions}] = useState(() => {
    let current = request;
    let asked: {args: Args; pageId: string | null} | null = null;
    const lists: Lists = options.isKept ? listsKeptFor(fetchPage, options.concatenator) : new Map();
    let pageUnderWay: Promise<unknown> | null = null;
    /** The seller has come to the end of the old rows while their new first page was under way. */
    let isMoreWanted = false;
    /** The records have changed since the pages came. */
    let isStale = false;
    const rowChanges: RowChange[] = [];
    const calls = latestCall();

    const setState = (change: Change<State>) => {
      const changed = typeof change === 'function' ? change(current) : change;
      current = {...idle, data: current.data, ...changed};
      if (asked) lists.set(JSON.stringify(asked.args), current.data);
      show(current);
    };

    /** Joins a page to the list before it, and tells the id of the one that follows. */
    const fetchNext = async (
      key: string | number | null,
      args: Args,
      place: () => {list: State['data']; pageNo: number},
    ) => {
      const call = calls.begin();
      const known = rowChanges.length;
      const reply = await latest.current.fetchPage(key as never, ...args);
      if (!calls.isCurrent(call)) return undefined;
      const {concatenator, getPageId} = latest.current;
      return readReply(reply, body => {
        const {list, pageNo} = place();
        // Of what the seller has changed meanwhile the server didn't know yet.
        const data = rowChanges
          .slice(known)
          .reduce((joined, change) => change(joined), concatenator(list, body, {pageNo}));
        return {data, pageId: getPageId?.(body) ?? null};
      });
    };

    const load = async (isFirst: boolean, args: Args) => {
      const isById = !!latest.current.getPageId;
      const number = () => (isFirst ? 1 : (current.data?.nextPage ?? 1));
      const askedNo = number();
      const key = isById ? (isFirst ? null : (asked?.pageId ?? null)) : askedNo;
      const page = await fetchNext(key, args, () => ({
        list: isFirst ? null : current.data,
        // An id leads to the same rows whatever has left the list meanwhile; a number does not.
        pageNo: isById ? number() : askedNo,
      }));
      if (!page) return undefined;
      pageUnderWay = null;
      if (page.error) {
        setState(isFirst ? {error: page.error} : {nextError: page.error});
        return page.error;
      }
      const {data, pageId} = page.data;
      asked = {args, pageId};
      // A page that was read before may hold nothing but what the seller has dealt with.
      const before = isFirst ? null : current.data;
      const isUsedUp =
        askedNo <= (before?.pageNo ?? 1) && data.order.length === (before?.order.length ?? 0);
      setState({data});
      if ((isMoreWanted || isUsedUp) && data.hasMore) void next(...args);
      return undefined;
    };

    const refresh = async (...args: Args): Promise<void> => {
      const known = lists.get(JSON.stringify(args)) as State['data'] | undefined;
      // Of an earlier visit, only rows are worth showing: there may be some where there were none.
      const kept = known?.order.length ? firstPageOf(known) : current.data;
      const data = asked ? (known ?? null) : kept;
      asked = {args, pageId: null};
      isStale = false;
      isMoreWanted = false;
      setState({data, loading: !data});
      await (pageUnderWay = load(true, args));
    };

    const next = async (...args: Args) => {
      if (pageUnderWay) {
        isMoreWanted = !!current.data && !current.nextLoading;
        return undefined;
      }
      // The list may still be drawn as it was before its last page came.
      if (current.data?.hasMore === false) return undefined;
      isMoreWanted = false;
      setState({nextLoading: true});
      const page = load(false, args);
      pageUnderWay = page;
      return page;
    };

    const renewPages = async (newest: number, args: Args) => {
      const isById = !!latest.current.getPageId;
      let list: State['data'] = null;
      let pageId: string | null = null;
      // The seller may have dealt with all of them: then the next one follows.
      const last = () => newest + Number(list?.order.length === 0);
      for (let pageNo = 1; pageNo <= last() && (list?.hasMore ?? true); pageNo++) {
        const place = {list, pageNo};
        const page = await fetchNext(isById ? pageId : pageNo, args, () => place);
        if (!page) return;
        if (page.error) {
          isStale = false;
          return setState(({nextError}) => ({error: page.error, nextError}));
        }
        const renewed = page.data;
        list = renewed.data;
        pageId = renewed.pageId;
        const {data: old} = current;
        if (old) setState(({nextError}) => ({data: renewedAbove(renewed.data, old), nextError}));
      }
      isStale = false;
      asked = {args, pageId};
      setState(({nextError}) => ({data: list, nextError}));
    };

    const renew = oneAtATime(async () => {
      isStale = true;
      // A pull begins the list anew at the same moment: that is enough.
      await null;
      // A page that the seller waits for goes first.
      while (isStale && asked) {
        if (pageUnderWay) await pageUnderWay;
        else if (current.data) await renewPages(current.data.pageNo, asked.args);
        else await refresh(...asked.args);
      }
    });

    const cancel = () => {
      if (pageUnderWay) setState({});
      pageUnderWay = null;
      isStale = false;
      calls.cancel();
    };

    const changeRows = (change: RowChange) => {
      rowChanges.push(change);
      changeAll(lists, change);
      setState(({data, ...flags}) => ({...flags, data: data && change(data)}));
    };
    const removeItem = (id: string) => changeRows(list => withoutItem(list, id));

    return {
      askForNext: () => asked && next(...asked.args),
      changeRows,
      actions: {setState, refresh, next, renew, cancel, removeItem},
    };
  });
  const {concatenator} = options;
  useEffect(
    () => onRowChange((lists, change) => lists === concatenator && changeRows(change)),
    [concatenator, changeRows],
  );
  useEffect(() => actions.cancel, [actions]);
  useRenewal(actions.renew, !!request.error);
  useLostAnswer(request.nextError?.isLost, askForNext);

  const {data} = request;
  const rows = listRows(data);
  return {request, actions, helpers: {getList: () => rows, hasMore: () => data?.hasMore ?? false}};
}
