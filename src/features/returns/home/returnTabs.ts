import {getDCSConfig} from '@/runtime/stores';

const reachingToday = {
  key: 'ARRIVING_TODAY',
  title: 'Reaching you today',
  target: 'ReachingYouToday',
} as const;

const always = [
  {key: 'IN_PROGRESS', title: 'IN-PROGRESS', target: 'InProgress'},
  {key: 'COMPLETED', title: 'COMPLETED', target: 'Completed'},
] as const;

type ReturnTab = typeof reachingToday | (typeof always)[number];

/** Not every seller's returns are brought by the marketplace's own courier, which knows their day. */
export const returnTabs = (): ReturnTab[] =>
  getDCSConfig().enableNewOfsRecallApp ? [reachingToday, ...always] : [...always];
