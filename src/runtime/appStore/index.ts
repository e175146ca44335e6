export {
  PaginatedReducer,
  PaginationActionCreator,
  type PageInfo,
  type PaginatedActions,
  type PaginatedListState,
} from './paginatedList';
export {
  GetRequestStates,
  HandleRequestReducer,
  MakeRequestAction,
  type RequestReducerState,
  type RequestStates,
} from './requestToolkit';
export {appStore, injectReducer, watch} from './store';
