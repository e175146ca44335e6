import {createDevicePersistedStore, useStore} from '@/runtime/storage';
import {getSellerData} from './seller';

interface UnsavedWork {
  sellerId?: string;
  /** Each as JSON, by the name of what is written. */
  works: Readonly<Record<string, string>>;
}

const nothing: UnsavedWork = {works: {}};

/** Of the device: it outlives a session that the server ends. */
const store = createDevicePersistedStore({storageKey: 'UNSAVED_WORK', initialState: nothing});

/** What the seller is writing. It outlives the app, for them alone. */
export const unsavedWork = {
  of: (name: string): string | undefined => store.getState().works[name],
  keep(name: string, work: string) {
    const sellerId = getSellerData()?.seller_id;
    // Screens that close after a logout have nothing to say any more.
    if (!sellerId) return;
    store.setState(({works}) => ({sellerId, works: {...works, [name]: work}}));
  },
  forget(name: string) {
    const {[name]: given, ...works} = store.getState().works;
    if (given !== undefined && getSellerData()) store.setState({works});
  },
  /** Who logs in finds what they wrote; nobody else does. */
  passTo(sellerId?: string) {
    if (sellerId !== store.getState().sellerId) store.setState(nothing, true);
  },
};

/** Whether a logout would take something from the seller. */
export const useHasUnsavedWork = (): boolean =>
  useStore(store, ({works}) => Object.keys(works).length > 0);
