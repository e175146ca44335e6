import {useState} from 'react';
import {useSelectedListings} from '@/kits/ads';
import {useLoadOnce} from '@/runtime/net';
import {fetchReview} from './requests';

/** The chosen listings as the ad groups that the marketplace makes of them. */
export function useReviewedListings(campaignId?: string, nonRemovableIds: string[] = []) {
  const [selectedIds, {unselect}] = useSelectedListings();
  const [reviewedIds] = useState(selectedIds);
  const {data, loading, error, reload} = useLoadOnce(async () => {
    const review = await fetchReview(reviewedIds, nonRemovableIds, campaignId);
    // What the marketplace no longer knows can't be advertised.
    if (review.data) reviewedIds.filter(id => !review.data.listings.has(id)).forEach(unselect);
    return review;
  });

  const selected = new Set(selectedIds);
  const groups = (data?.groups ?? [])
    .map(adGroup => {
      const listings = adGroup.listingIds.flatMap(id =>
        selected.has(id) ? (data?.listings.get(id) ?? []) : [],
      );
      return {adGroup: {...adGroup, listingIds: listings.map(({id}) => id)}, listings};
    })
    .filter(({listings}) => listings.length > 0);

  return {groups, count: selectedIds.length, loading, error, reload, remove: unselect};
}
