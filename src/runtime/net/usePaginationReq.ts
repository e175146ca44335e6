import {useEffect, useState} from 'react';
import {useRenewal} from '@/runtime/renewal';
import {onUserReset} from '@/runtime/storage';
import {latestCall, useLatest} from '@/runtime/util';
import {firstPageOf, listRows, withoutItem, type Concatenator, type ListMap} from './listMap';
import {type RequestError, type RequestResult} from './MakeRequest';
import {readReply} from './readReply';
import {useLostAnswer} from './useLostAnswer';

export interface PaginationReqState<List> {
  /** The first page is on its way, and nothing is there to show. */
  loading: boolean;
  /** A further page is. */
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
    cancel: () => void;
    /** For a row that has left the list on the server, too. */
    removeItem: (id: string) => void;
    /** For a row that the seller has changed. */
    changeItem: (id: string, fields: Partial<Item>) => void;
    /** Ends loading and clears errors unless the change names them. */
    setState: (change: Change<PaginationReqState<ListMap<Item, Data>>>) => void;
  };
  helpers: {getList: () => Item[]; hasMore: () => boolean};
}

/** What was last shown for which arguments. */
type Lists = Map<string, unknown>;

let keptLists = new WeakMap<object, Lists>();
onUserReset(() => (keptLists = new WeakMap()));

/** The lists of a function that fetches pages, as the last visit left them. */
function listsKeptFor(fetchPage: object): Lists {
  const lists = keptLists.get(fetchPage) ?? new Map<string, unknown>();
  keptLists.set(fetchPage, lists);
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

  const [{renew, askAgain, actions}] = useState(() => {
    let current = request;
    let asked: {args: Args; pageId: string | null} | null = null;
    const lists: Lists = options.isKept ? listsKeptFor(fetchPage) : new Map<string, unknown>();
    let isUnderWay = false;
    /** The seller has come to the end of the old rows while their new first page was under way. */
    let isMoreWanted = false;
    /** The records have changed since the pages came. */
    let isStale = false;
    const calls = latestCall();

    const setState = (change: Change<State>) => {
      const changed = typeof change === 'function' ? change(current) : change;
      current = {...idle, data: current.data, ...changed};
      if (asked) lists.set(JSON.stringify(asked.args), current.data);
      show(current);
    };

    /** Joins a page to the list before it, and tells the id of the one that follows. */
    const join = (reply: RequestResult<Page>, list: ListMap<Item, Data> | null, pageNo: number) =>
      readReply(reply, body => ({
        data: latest.current.concatenator(list, body, {pageNo}),
        pageId: latest.current.getPageId?.(body) ?? null,
      }));

    const load = async (isFirst: boolean, args: Args) => {
      const call = calls.begin();
      isUnderWay = true;
      const {fetchPage, getPageId} = latest.current;
      const number = () => (isFirst ? 1 : (current.data?.nextPage ?? 1));
      const askedNo = number();
      const key = getPageId ? (isFirst ? null : asked?.pageId) : askedNo;
      const reply = await fetchPage(key as never, ...args);
      if (!calls.isCurrent(call)) return undefined;
      isUnderWay = false;
      // An id leads to the same rows whatever has left the list meanwhile; a number does not.
      const pageNo = getPageId ? number() : askedNo;
      const page = join(reply, isFirst ? null : current.data, pageNo);
      if (page.error) {
        setState({[isFirst ? 'error' : 'nextError']: page.error});
        return page.error;
      }
      asked = {args, pageId: page.data.pageId};
      setState({data: page.data.data});
      if (isStale) void renew();
      else if (isMoreWanted && page.data.data.hasMore) void next(...args);
      return undefined;
    };

    const refresh = async (...args: Args): Promise<void> => {
      const known = (lists.get(JSON.stringify(args)) ?? null) as State['data'];
      // Of an earlier visit, only rows are worth showing: there may be some where there were none.
      const kept = known?.order.length ? firstPageOf(known) : current.data;
      const data = asked ? known : kept;
      asked = {args, pageId: null};
      isStale = false;
      isMoreWanted = false;
      setState({data, loading: !data});
      await load(true, args);
    };

    const next = async (...args: Args) => {
      if (isUnderWay) {
        isMoreWanted = !!current.data && !current.nextLoading;
        return undefined;
      }
      isMoreWanted = false;
      setState({nextLoading: true});
      return load(false, args);
    };

    /**
     * Loads all pages so far anew, unseen: the old rows stand until the last has come. False where one
     * fails.
     */
    const renew = async () => {
      isStale = true;
      if (isUnderWay || !current.data || !asked) return undefined;
      const {args} = asked;
      const call = calls.begin();
      const {fetchPage, getPageId} = latest.current;
      const {pageNo: newest} = current.data;
      let list: ListMap<Item, Data> | null = null;
      let id: string | null = null;
      for (let pageNo = 1; pageNo <= newest && (list?.hasMore ?? true); pageNo++) {
        const reply = await fetchPage((getPageId ? id : pageNo) as never, ...args);
        if (!calls.isCurrent(call)) return undefined;
        const page: ReturnType<typeof join> = join(reply, list, pageNo);
        if (page.error) return false;
        ({data: list, pageId: id} = page.data);
      }
      isStale = false;
      asked = {args, pageId: id};
      setState(({nextError}) => ({data: list, nextError}));
      return true;
    };

    const cancel = () => {
      if (isUnderWay) setState({});
      isUnderWay = false;
      calls.cancel();
    };

    const removeItem = (id: string) =>
      setState(({data, ...flags}) => ({...flags, data: data && withoutItem(data, id)}));
    const changeItem = (id: string, fields: Partial<Item>) => {
      const {data} = current;
      const item = data?.items[id];
      if (!item) return;
      const items = {...data.items, [id]: {...item, ...fields}};
      setState({...current, data: {...data, items}});
    };

    return {
      renew,
      /** For the page that got no answer. */
      askAgain: () => asked && (current.error ? refresh : next)(...asked.args),
      actions: {setState, refresh, next, cancel, removeItem, changeItem},
    };
  });
  useEffect(() => actions.cancel, [actions]);
  useRenewal(renew);
  useLostAnswer((request.error ?? request.nextError)?.isLost, askAgain);

  const {data} = request;
  const rows = listRows(data);
  return {request, actions, helpers: {getList: () => rows, hasMore: () => data?.hasMore ?? false}};
}
