import {type Reducer} from '@reduxjs/toolkit';
import {readReply, type CallResult, type RequestError, type RequestResult} from '@/runtime/net';
import {MakeRequestAction, type RequestStates} from './requestToolkit';
import {appStore} from './store';

/** What a page says. */
export interface PageInfo<Item> {
  list: Item[];
  hasMore: boolean;
  totalCount?: number;
}

interface PagingRules<Page, Item> {
  getPageInfo: (page: Page, pageNo: number) => PageInfo<Item>;
  /** The number of the first page; 1 when not given. */
  startPage?: number;
}

/** A paged list as the application store keeps it. */
export interface PaginatedListState<Item> {
  loading: boolean;
  error: RequestError | null;
  /** `isFirstPage`: no page has come yet. */
  data: PageInfo<Item> & {isFirstPage: boolean};
}

/** The slice of a list that grows as its pages come. */
export function PaginatedReducer<Item>({
  LOADING,
  SUCCESS,
  FAILURE,
  RESET,
}: RequestStates<PageInfo<Item>>): Reducer<PaginatedListState<Item>> {
  const initial: PaginatedListState<Item> = {
    loading: true,
    error: null,
    data: {list: [], hasMore: false, totalCount: 0, isFirstPage: true},
  };
  return (state = initial, action) => {
    if (LOADING.match(action)) return {...state, loading: true};
    if (FAILURE.match(action)) return {...state, loading: false, error: action.payload};
    if (SUCCESS.match(action)) {
      const list = [...state.data.list, ...action.payload.list];
      return {loading: false, error: null, data: {...action.payload, list, isFirstPage: false}};
    }
    return RESET.match(action) ? initial : state;
  };
}

type LoadPage<Params, Item> = (params: Params) => Promise<CallResult<PageInfo<Item>>>;

/** What loads a paged list of the application store; `PaginatedView` is driven by it. */
export interface PaginatedActions<Params, Item> {
  /** Empties the list and loads it from its start. */
  getFirstPage: LoadPage<Params, Item>;
  /** Loads the page after the last one that came. */
  getNextPage: LoadPage<Params, Item>;
  refreshList: LoadPage<Params, Item>;
  resetList: () => void;
}

/** The actions of the paged list that `PaginatedReducer` keeps for the same `states`. */
export function PaginationActionCreator<Params, Page, Item>(
  fetchPage: (pageNo: number, params: Params) => Promise<RequestResult<Page>>,
  states: RequestStates<PageInfo<Item>>,
  {getPageInfo, startPage = 1}: PagingRules<Page, Item>,
): PaginatedActions<Params, Item> {
  const load = MakeRequestAction(
    async (pageNo: number, params: Params) =>
      readReply(await fetchPage(pageNo, params), page => getPageInfo(page, pageNo)),
    states,
  );
  let nextPage = startPage;

  const getNextPage = async (params: Params) => {
    const result = await appStore.dispatch(load(nextPage, params));
    if (result.data) nextPage++;
    return result;
  };
  const resetList = () => {
    nextPage = startPage;
    appStore.dispatch(states.RESET());
  };
  const getFirstPage = (params: Params) => {
    resetList();
    return getNextPage(params);
  };
  return {getFirstPage, getNextPage, refreshList: getFirstPage, resetList};
}
