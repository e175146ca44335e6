import {createStore, onUserReset, useStore} from '@/runtime/storage';

/** The ids in the order in which they were chosen. */
const selected = createStore<readonly string[]>([]);
onUserReset(() => selected.setState([], true));

const change = (next: (ids: readonly string[]) => readonly string[]) =>
  selected.setState(next(selected.getState()), true);

const actions = {
  resetList: (ids: readonly string[]) => selected.setState([...new Set(ids)], true),
  select: (id: string) => change(ids => (!id || ids.includes(id) ? ids : [...ids, id])),
  unselect: (id: string) => change(ids => ids.filter(other => other !== id)),
  clearList: () => selected.setState([], true),
};

/** The listings that the seller picks to advertise: one choice for all the screens it goes through. */
export const useSelectedListings = () => [useStore(selected, ids => ids), actions] as const;
