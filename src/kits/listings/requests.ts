import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {type AttributeRow, type AttributeValue} from '@/ui/forms';
import {type ListingAction} from './actions';
import {type ListingRecommendation, type ListingRecord} from './listing';

/** What became of an action on each of the listings. */
export type BulkActionReply = Optional<{
  /** "failure": nothing was done. */
  status: string;
  success: unknown[];
  failure: unknown[];
}>;

/** One listing with all that the server sums up; what a screen reads further is its own. */
export const fetchListing = <Listing = ListingRecord>(listingId: string) =>
  MakeRequest<Listing>({path: apiPath`listings/detail/${listingId}`});

/** Takes listings off sale, archives them, or moves them into the badge programme or out of it. */
export const fetchBulkActions = (listing_ids: string[], action: ListingAction) =>
  MakeRequest<BulkActionReply>({
    method: 'post',
    changes: 'listings',
    path: '/listings/settings',
    body: {listing_ids, action},
  });

/** Sells the listing at the recommended price from now on. */
export const putRecommendation = (
  {key, skuId, osn, mrp}: ListingRecord,
  recommendation: ListingRecommendation,
  reason?: string,
) =>
  MakeRequest({
    method: 'put',
    changes: 'listings',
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

/** What the seller changes in a listing's form. */
export interface ListingChange {
  attributesResponse: {key: string; serverData: unknown; data: AttributeValue[]}[];
  /** Of the whole form, unread. */
  serverData: unknown;
  ignoreWarnings: true;
  /** The parcels in which a piece leaves. Empty: they stay as they are. */
  packages: AttributeRow[];
  /** Only the price or only the stock is being changed. */
  singleAttributeUpdate: boolean;
}

/** `form` is the form's type, or the listing's id where a recommendation is applied without a form. */
export const submitForm = (form: string, change: ListingChange) =>
  MakeRequest({
    method: 'post',
    changes: 'listings',
    path: apiPath`/listings/edit/form/${form}`,
    body: change,
  });
