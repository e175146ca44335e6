import {
  changeRow,
  listMapConcatenator,
  type Optional,
  renewRow,
  type RequestResult,
} from '@/runtime/net';
import {type ListingRecord} from './listing';

export type ListingsPage = Optional<{
  data: ListingRecord[];
  total: number;
  /** Missing: more follows. */
  hasMore: boolean;
}>;

/** All lists of listings. */
export const listingLists = listMapConcatenator({
  getList: (page: ListingsPage) => page.data,
  getItemId: ({key}: ListingRecord) => key,
  getTotal: page => page.total,
  hasMore: page => page.hasMore ?? true,
});

/**
 * A listing with what is known of it by now. Its card and its own page have other panels, which call the same
 * figures by the same keys.
 */
function withFacts(listing: ListingRecord, {panels, ...facts}: Partial<ListingRecord>) {
  const figures = new Map([['ssp', facts.ssp]]);
  panels?.forEach(({key, value}) => figures.set(key ?? '', value));
  return {
    ...listing,
    ...facts,
    panels: listing.panels?.map(panel => ({
      ...panel,
      value: figures.get(panel.key ?? '') ?? panel.value,
    })),
  };
}

/** Every list shows at once what the seller has made of a listing. */
export const showInLists = (id: string, facts: Partial<ListingRecord>) =>
  changeRow(listingLists, id, listing => withFacts(listing, facts));

/** Looks a listing up, and every list follows, unless the seller has changed it meanwhile. */
export const renewInLists = <Listing extends ListingRecord>(
  id: string,
  fetchRecord: (id: string) => Promise<RequestResult<Listing>>,
) => renewRow(listingLists, id, fetchRecord, withFacts);
