import {
  type BulkAction,
  BulkActionFailureMsg,
  BulkActionSuccessMsg,
  fetchBulkActions,
  isRefused,
  type ListingRecord,
} from '@/kits/listings';
import {type RequestError, serverWords} from '@/runtime/net';

/** How an action on many listings has ended. */
export interface BulkOutcome {
  text: string;
  hasFailed: boolean;
  error?: RequestError;
  /** Those that the server has refused; all where it names none. */
  refused: ListingRecord[];
}

export async function changeListings(
  {value}: BulkAction,
  listings: ListingRecord[],
  isNewLoyvia?: boolean,
): Promise<BulkOutcome> {
  const ids = listings.map(({key}) => key);
  const {data, error} = await fetchBulkActions(ids, value);
  if (error) {
    const text = serverWords(error, 'Something went wrong!');
    return {text, hasFailed: true, error, refused: listings};
  }
  const [succeeded, failed] = [data.success?.length ?? 0, data.failure?.length ?? 0];
  const hasFailed = isRefused(data);
  const named = listings.filter(({key}) => data.failure?.includes(key));
  return {
    text: hasFailed
      ? BulkActionFailureMsg(value, succeeded, failed, isNewLoyvia)
      : BulkActionSuccessMsg(value, listings.length, isNewLoyvia),
    hasFailed,
    refused: named.length > 0 ? named : listings,
  };
}
