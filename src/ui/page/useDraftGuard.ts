import {useSwipeBack} from './useSwipeBack';

/** Until each of its screens takes `useUnsaved`. */
export function useDraftGuard(hasDraft: boolean, _mayDiscard: () => Promise<boolean>): void {
  useSwipeBack({enabled: !hasDraft});
}
