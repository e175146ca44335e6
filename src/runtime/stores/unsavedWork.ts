import {dropAllPicked} from '@/platform/pickedFiles';
import {createDevicePersistedStore, useStore} from '@/runtime/storage';
import {getSellerData} from './seller';

interface UnsavedWork {
  sellerId?: string;
  /** Each as JSON, by the name of what is written. */
  works: Readonly<Record<string, string>>;
  /** When each was written last, in milliseconds since 1970. */
  times?: Readonly<Record<string, number>>;
}

const without = <Value>(entries: Readonly<Record<string, Value>>, name: string) =>
  Object.fromEntries(Object.entries(entries).filter(([other]) => other !== name));

const nothing: UnsavedWork = {works: {}};

/** Of the device: it outlives a session that the server ends. */
const store = createDevicePersistedStore({storageKey: 'UNSAVED_WORK', initialState: nothing});

/** What the seller is writing. It outlives the app, for them alone. */
export const unsavedWork = {
  of: (name: string): string | undefined => store.getState().works[name],
  timeOf: (name: string): number | undefined => store.getState().times?.[name],
  keep(name: string, work: string) {
    const sellerId = getSellerData()?.seller_id;
    // Screens that close after a logout have nothing to say any more.
    if (!sellerId) return;
    // A form that shows it again has written nothing.
    if (store.getState().works[name] === work) return;
    store.setState(({works, times}) => ({
      sellerId,
      works: {...works, [name]: work},
      times: {...times, [name]: Date.now()},
    }));
  },
  forget(name: string) {
    const {works, times = {}} = store.getState();
    if (works[name] === undefined || !getSellerData()) return;
    store.setState({works: without(works, name), times: without(times, name)});
  },
  /** Who logs in finds what they wrote, and the files that they picked for it; nobody else does. */
  passTo(sellerId?: string) {
    if (sellerId && sellerId === store.getState().sellerId) return;
    store.setState(nothing, true);
    dropAllPicked();
  },
};

/** Whether a logout would take something from the seller. */
export const useHasUnsavedWork = (): boolean =>
  useStore(store, ({works}) => Object.keys(works).length > 0);
