import isEqual from 'fast-deep-equal';
import {plainText} from '@/kits/serverForm';
import {createUserPersistedStore} from '@/runtime/storage';
import {type AttributeValue} from '@/ui/forms';
import {type DraftSchema} from '../shared/requests';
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

/** All that a value says. What is empty may be missing, too, or null. */
const textsOf = (value: unknown): string[] => {
  if (typeof value === 'object')
    return Object.values(value ?? {})
      .flatMap(textsOf)
      .sort();
  return value === undefined || value === '' ? [] : [plainText(String(value))];
};

/** Whether the server has the changes by now. */
export function holds({attributes}: DraftSchema, {answers, images}: DraftChanges): boolean {
  const {IMAGE_ATTRIBUTES: places, ...groups} = attributes ?? {};
  const fields = Object.values(groups).flatMap(group => group ?? []);
  const isKept = ([key, values]: [string, unknown]) => {
    const kept = fields.find(field => field.key === key)?.default_value;
    return isEqual(textsOf(kept), textsOf(values));
  };
  const isInPlace = ([place, address]: [string, string | null]) => {
    const slot = places?.find(({widget_order}) => String(widget_order) === place);
    return (slot?.image_value || null) === address;
  };
  return (
    Object.entries(answers).every(isKept) &&
    Object.entries(images?.addresses ?? {}).every(isInPlace)
  );
}
