import {apiPath, MakeRequest} from '@/runtime/net';
import {type ListingAction} from './actions';
import {type ListingRecommendation, type ListingRecord} from './listing';

/** What became of an action on each of the listings. */
export interface BulkActionReply {
  /** "failure": nothing was done. */
  status?: string;
  success?: unknown[];
  failure?: unknown[];
}

/** One listing with all that the server sums up; what a screen reads further is its own. */
export const fetchListing = <Listing = ListingRecord>(listingId: string) =>
  MakeRequest<Listing>({path: apiPath`listings/detail/${listingId}`});

/** Takes listings off sale, archives them, or moves them into the badge programme or out of it. */
export const fetchBulkActions = (listing_ids: string[], action: ListingAction) =>
  MakeRequest<BulkActionReply>({
    method: 'post',
    path: '/listings/settings',
    body: {listing_ids, action},
  });

/** Sells the listing at the recommended price from now on. */
export const putRecommendation = (
  {key = '', skuId, osn, mrp}: ListingRecord,
  recommendation: ListingRecommendation,
  reason?: string,
) =>
  MakeRequest({
    method: 'put',
    path: apiPath`/listings/detail/${key}/recommendation`,
    body: {
      recommendationAttribute: recommendation,
      basicInfo: {
        skuId,
        productId: osn,
        mrp: parseInt(String(mrp), 10),
        sellerPrice: parseInt(String(recommendation.value), 10),
      },
      reason,
    },
  });
