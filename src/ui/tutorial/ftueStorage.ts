import {asyncStore} from '@/platform/asyncStore';

/** Whether the seller has seen something that is shown once. It outlives a logout. */
export const ftueStorage = {
  isFTUE: async (key: string) => !(await asyncStore.getItem(key)),
  completeFTUE: (key: string) => asyncStore.setItem(key, '1'),
};
