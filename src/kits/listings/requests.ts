import isEqual from 'fast-deep-equal';
import {dealtWith} from '@/kits/recommendations/dealtWith';
import {apiPath, dataOf, MakeRequest, type Optional} from '@/runtime/net';
import {type ListingAction} from './actions';
import {type ListingRecommendation, type ListingRecord} from './listing';
import {showInLists} from './lists';

/** What became of an action on each of the listings. */
type BulkActionReply = Optional<{
  /** "failure": nothing was done. */
  status: string;
  success: unknown[];
  failure: unknown[];
}>;

/** One listing with all that the server sums up; what a screen reads further is its own. */
export const fetchListing = <Listing = ListingRecord>(listingId: string) =>
  MakeRequest<Listing>({path: apiPath`listings/detail/${listingId}`});

/** What a listing is once it has taken the action. */
const outcomes: Record<ListingAction, Partial<ListingRecord>> = {
  ARCHIVE: {status: 'ARCHIVED'},
  DEACTIVATE: {status: 'INACTIVE'},
  ACTIVATE: {status: 'ACTIVE'},
  OPTIN: {listingTier: 'surelane'},
  // It may join again. "debadged" is one that the marketplace took the badge from.
  OPTOUT: {listingTier: 'eligible'},
};

export async function hasTaken(listingId: string, action: ListingAction): Promise<boolean> {
  const listing = dataOf(await fetchListing(listingId));
  return isEqual(listing, {...listing, ...outcomes[action]});
}

export const sellsAt = async (listingId: string, price: unknown): Promise<boolean> =>
  Number(dataOf(await fetchListing(listingId)).ssp) === Number(price);

export const stockOf = ({panels}: ListingRecord): number =>
  Number(panels?.find(({key}) => key === 'stockDisplay')?.value);

/**
 * Whether so many pieces were put into one of its warehouses; what the others hold counts in, too. Only more
 * than before are a sign of it: fewer may have been sold, and to set a stock twice does no harm.
 */
export async function hasStocked(listingId: string, pieces: number, before?: number | null) {
  const stock = stockOf(dataOf(await fetchListing(listingId)));
  return before != null && stock > before && stock >= pieces;
}

/** The call itself can go well although listings stay as they are. */
export const isRefused = ({status, failure}: BulkActionReply): boolean =>
  status === 'failure' || !!failure?.length;

/** Takes listings off sale, archives them, or moves them into the badge programme or out of it. */
export async function fetchBulkActions(listing_ids: string[], action: ListingAction) {
  const result = await MakeRequest<BulkActionReply>({
    method: 'post',
    changes: 'listings',
    path: '/listings/settings',
    body: {listing_ids, action},
    async isDone() {
      const taken = await Promise.all(listing_ids.map(id => hasTaken(id, action)));
      const success = listing_ids.filter((_, index) => taken[index]);
      const failure = listing_ids.filter((_, index) => !taken[index]);
      return success.length > 0 && {success, failure};
    },
  });
  const {data} = result;
  if (data) {
    // After a refusal only those that it names are known to be taken.
    const taken = isRefused(data)
      ? listing_ids.filter(id => data.success?.includes(id))
      : listing_ids;
    taken.forEach(id => showInLists(id, outcomes[action]));
  }
  return result;
}

/** Sells the listing at the recommended price from now on. */
export async function putRecommendation(
  {key, skuId, osn, mrp}: ListingRecord,
  recommendation: ListingRecommendation,
  reason?: string,
) {
  const sellerPrice = parseInt(String(recommendation.value), 10);
  const result = await MakeRequest({
    method: 'put',
    changes: 'listings',
    path: apiPath`/listings/detail/${key}/recommendation`,
    body: {
      recommendationAttribute: recommendation,
      basicInfo: {skuId, productId: osn, mrp: parseInt(String(mrp), 10), sellerPrice},
      reason,
    },
    isDone: () => sellsAt(key, sellerPrice),
  });
  if (!result.error) {
    showInLists(key, {ssp: sellerPrice});
    dealtWith('price_recommendation').add(key);
  }
  return result;
}
