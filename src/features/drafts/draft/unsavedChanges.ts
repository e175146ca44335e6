import {createUserPersistedStore} from '@/runtime/storage';
import {type AttributeValue} from '@/ui/forms';
import {type ImageChanges} from './images/useImages';

export interface DraftChanges {
  answers: Partial<Record<string, AttributeValue[]>>;
  images?: ImageChanges;
}

/** By the drafts' ids. Phones end an app for less than a lack of memory, such as an open camera. */
const store = createUserPersistedStore<Partial<Record<string, DraftChanges>>>({
  storageKey: 'UNSAVED_DRAFTS',
  initialState: {},
});

/** What the seller has changed in drafts and the server does not have yet. It outlives the app. */
export const unsavedChanges = {
  of: (id: string) => store.getState()[id],
  keep: (id: string, changes: DraftChanges) => store.setState({[id]: changes}),
  /** Not when there are newer ones: the seller types on while a draft is being saved. */
  forget(id: string, changes: DraftChanges | undefined) {
    const {[id]: newest, ...others} = store.getState();
    if (newest === changes) store.setState(others, true);
  },
};
