// No screen needs the application store yet: hooks and small stores serve them.
export {
  DAEMON,
  ejectSaga,
  injectSaga,
  ONCE_TILL_UNMOUNT,
  RESTART_ON_REMOUNT,
  type Saga,
  useInjectSaga,
  withSaga,
} from './injectSaga';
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
