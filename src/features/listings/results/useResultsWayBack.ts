import {ListingsListTracker} from '@/kits/listings/targets';
import {useWayBack} from '@/ui/page';
import {type ListingResultsData} from './useListingResults';

/** Back ends the choosing of listings first, and then leads out of the screen. */
export function useResultsWayBack({chosen: {isChoosing, end}}: ListingResultsData) {
  return useWayBack({
    tracker: ListingsListTracker,
    mayLeave() {
      if (isChoosing) end();
      return !isChoosing;
    },
  });
}
