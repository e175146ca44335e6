import {
  fetchBulkActions,
  fetchListing,
  hasTaken,
  isRefused,
  type ListingAction,
  renewInLists,
  showInLists,
} from '@/kits/listings';
import {apiPath, MakeRequest, type RequestResult} from '@/runtime/net';
import {type CardReply, type ListingDetail} from './detail';

/** The page of a listing: the lists beneath it follow what it finds out. */
export const fetchDetailMetaData = (listingId: string) =>
  renewInLists(listingId, fetchListing<ListingDetail>);

export function fetchTabdata(
  listingId: string,
  cardKey: string,
  productId: string,
  vertical?: string | null,
): Promise<RequestResult<CardReply>> {
  const path = apiPath`listings/detail/${listingId}/listingCard/${cardKey}`;
  const body = {listing_id: listingId, vertical, product_id: productId};
  return cardKey === 'QUALITY'
    ? MakeRequest({method: 'post', changes: 'nothing', path, body})
    : MakeRequest({path, params: {productId}});
}

const activateListing = async (listingId: string, vertical?: string | null) => {
  const attributeValues = {listing_status: [{value: 'ACTIVE', qualifier: ''}]};
  const context = {ignore_warnings: true, listing_transition: 'UNARCHIVE'};
  const result = await MakeRequest({
    method: 'post',
    changes: 'listings',
    path: '/listings/attribute/update',
    body: {bulkRequests: [{attributeValues, listingId, context}], vertical},
    isDone: () => hasTaken(listingId, 'ACTIVATE'),
  });
  if (!result.error) showInLists(listingId, {status: 'ACTIVE'});
  return result;
};

/** Changes a listing's status, or its place in the badge programme. */
export async function performAction(
  action: ListingAction,
  listingId: string,
  vertical?: string | null,
): Promise<RequestResult<unknown>> {
  if (action === 'ACTIVATE') return activateListing(listingId, vertical);
  const result = await fetchBulkActions([listingId], action);
  return result.data && isRefused(result.data) ? {error: {...result.data}} : result;
}
