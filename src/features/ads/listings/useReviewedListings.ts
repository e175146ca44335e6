import {useEffect, useEffectEvent} from 'react';
import {type AdGroup, useSelectedListings} from '@/kits/ads';
import {useRequest} from '@/runtime/net';
import {fetchGroupByAdGroups, fetchListingsByIds, type ListingSummary} from './requests';

interface ReviewedGroup {
  adGroup: AdGroup;
  listings: ListingSummary[];
}

/** The chosen listings as the ad groups that the marketplace makes of them. */
export function useReviewedListings(campaignId?: string, nonRemovableIds: string[] = []) {
  const [selectedIds, {resetList, unselect}] = useSelectedListings();
  const [grouping, {fetch: fetchGroups}] = useRequest(fetchGroupByAdGroups);
  const [details, {fetch: fetchDetails}] = useRequest(fetchListingsByIds);

  const load = () => {
    const loadDetails = async () => {
      const {data} = await fetchDetails([...new Set([...selectedIds, ...nonRemovableIds])]);
      if (!data?.listings) return;
      // What the marketplace no longer knows can't be advertised.
      const known = new Set(data.listings.map(({id}) => id));
      resetList(selectedIds.filter(id => known.has(id)));
    };
    void fetchGroups(selectedIds, campaignId);
    void loadDetails();
  };
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  const isReady = !grouping.loading && !details.loading && !grouping.error && !details.error;
  const byId = new Map(details.data?.listings?.map(listing => [listing.id, listing]));
  const selected = new Set(selectedIds);
  const groups: ReviewedGroup[] = (isReady ? (grouping.data?.groups ?? []) : [])
    .map(adGroup => {
      const listings = adGroup.listingIds.flatMap(id =>
        selected.has(id) ? (byId.get(id) ?? []) : [],
      );
      return {adGroup: {...adGroup, listingIds: listings.map(({id}) => id)}, listings};
    })
    .filter(({listings}) => listings.length > 0);

  return {
    groups,
    count: selectedIds.length,
    loading: grouping.loading || details.loading,
    error: grouping.error ?? details.error,
    load,
    remove: unselect,
  };
}
