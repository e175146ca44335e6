import {createUserPersistedStore, useStore} from '@/runtime/storage';
import {changeListing} from './requests';

/**
 * The server tells no status with a listing, so what the seller has paused is remembered here: the
 * listings of each ad group.
 */
const paused = createUserPersistedStore<Record<string, string[] | undefined>>({
  storageKey: 'PAUSED_AD_LISTINGS',
  initialState: {},
});

export const usePausedListings = (adGroupId: string) => useStore(paused, all => all[adGroupId]);

export async function turnListing(adGroupId: string, id: string, action: 'PAUSE' | 'RESUME') {
  const result = await changeListing(adGroupId, id, action);
  if (!result.error) {
    const others = (paused.getState()[adGroupId] ?? []).filter(other => other !== id);
    paused.setState({[adGroupId]: action === 'PAUSE' ? [...others, id] : others});
  }
  return result;
}
