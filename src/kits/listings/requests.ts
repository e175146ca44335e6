import {apiPath, MakeRequest} from '@/runtime/net';
import {type ListingAction} from './actions';

/** What became of an action on each of the listings. */
export interface BulkActionReply {
  /** "failure": nothing was done. */
  status?: string;
  success?: unknown[];
  failure?: unknown[];
}

/** Takes listings off sale, archives them, or moves them into the badge programme or out of it. */
export const fetchBulkActions = (listing_ids: string[], action: ListingAction) =>
  MakeRequest<BulkActionReply>({
    method: 'post',
    path: '/listings/settings',
    body: {listing_ids, action},
  });

export const putRecommendation = (listingId: string, body: object) =>
  MakeRequest({
    method: 'put',
    path: apiPath`/listings/detail/${listingId}/recommendation`,
    body,
  });
