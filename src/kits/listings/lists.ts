import {changeRow, listMapConcatenator, type Optional} from '@/runtime/net';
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
 * Every list shows at once what is known of a listing by now. Its card and its own page have other panels, which
 * call the same figures by the same keys.
 */
export function showInLists(id: string, {panels, ...facts}: Partial<ListingRecord>) {
  const figures = new Map([['ssp', facts.ssp]]);
  panels?.forEach(({key, value}) => figures.set(key ?? '', value));
  changeRow(listingLists, id, listing => ({
    ...listing,
    ...facts,
    panels: listing.panels?.map(panel => ({
      ...panel,
      value: figures.get(panel.key ?? '') ?? panel.value,
    })),
  }));
}
