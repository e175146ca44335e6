import {type AppliedFilter, type FilterSubCategory} from '@/kits/filters';
import {createStore, onUserReset, useStore} from '@/runtime/storage';

interface SupportBucketFilters {
  /** What the list of tickets follows. */
  appliedFilters: AppliedFilter[];
  /** What is marked in the panel, applied or not, by the id of its category. */
  marked: Readonly<Record<string, FilterSubCategory[] | undefined>>;
}

const none: SupportBucketFilters = {appliedFilters: [], marked: {}};

/** Of each group of tickets, for as long as the app runs. */
const store = createStore<Readonly<Record<string, SupportBucketFilters | undefined>>>({});
onUserReset(() => store.setState({}, true));

export const useBucketFilters = (bucket: string) => useStore(store, state => state[bucket] ?? none);

export const changeBucketFilters = (bucket: string, change: Partial<SupportBucketFilters>) =>
  store.setState(state => ({[bucket]: {...(state[bucket] ?? none), ...change}}));
