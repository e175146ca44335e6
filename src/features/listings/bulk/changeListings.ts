import {
  BulkActionFailureMsg,
  BulkActionSuccessMsg,
  fetchBulkActions,
  type ListingAction,
  type ListingRecord,
} from '@/kits/listings';
import {wordsOf} from '@/runtime/net';

/** How an action on many listings has ended. */
export interface BulkOutcome {
  text: string;
  hasFailed: boolean;
  /** Those that the server has refused; all where it names none. */
  refused: ListingRecord[];
}

export async function changeListings(
  action: ListingAction,
  listings: ListingRecord[],
  programme: string,
): Promise<BulkOutcome> {
  const ids = listings.map(({key}) => key);
  const {data, error} = await fetchBulkActions(ids, action);
  if (error) {
    const text = wordsOf(error, 'Something went wrong!');
    return {text, hasFailed: true, refused: listings};
  }
  const [succeeded, failed] = [data.success?.length ?? 0, data.failure?.length ?? 0];
  const hasFailed = data.status === 'failure' || failed > 0;
  const named = listings.filter(({key}) => data.failure?.includes(key));
  return {
    text: hasFailed
      ? BulkActionFailureMsg(action, succeeded, failed, programme)
      : BulkActionSuccessMsg(action, listings.length, programme),
    hasFailed,
    refused: named.length > 0 ? named : listings,
  };
}
