import {useSyncExternalStore} from 'react';
import {
  combineSlices,
  configureStore,
  createAction,
  createListenerMiddleware,
  type Reducer,
} from '@reduxjs/toolkit';
import {__DEV__} from '@/runtime/config';
import {onUserReset} from '@/runtime/storage';

type State = Record<string, unknown>;

const slices = combineSlices().withLazyLoadedSlices<State>();
const sliceAdded = createAction('app/SLICE_ADDED');
const sellerLeft = createAction('app/SELLER_LEFT');
const watchers = createListenerMiddleware();

/** What some features share between their screens. It begins empty: each brings its own slice. */
export const appStore = configureStore({
  reducer: (state: State | undefined, action) =>
    slices(sellerLeft.match(action) ? undefined : state, action),
  // Picked files and errors are kept as they are, too.
  middleware: defaults => defaults({serializableCheck: false}).prepend(watchers.middleware),
  devTools: __DEV__,
});
onUserReset(() => appStore.dispatch(sellerLeft()));

/**
 * Adds a feature's slice as the feature loads, and gives the hook that reads it:
 *
 *     const useSupportHome = injectReducer('ssHome', reducer);
 */
export function injectReducer<Slice>(key: string, reducer: Reducer<Slice>): () => Slice {
  slices.inject({reducerPath: key, reducer: reducer as Reducer}, {overrideExisting: true});
  appStore.dispatch(sliceAdded());
  const read = () => appStore.getState()[key] as Slice;
  return () => useSyncExternalStore(appStore.subscribe, read);
}

/**
 * Runs a task at every action of a kind, after the reducers. The task may wait for further actions,
 * pause, dispatch, and end older runs of itself. The function it returns ends the watch; with
 * {cancelActive: true} also the tasks under way.
 */
export const watch = watchers.startListening.withTypes<State, typeof appStore.dispatch>();
