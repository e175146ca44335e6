import {onUserReset} from '@/runtime/storage';

/** In milliseconds: so much later the marketplace's lists may still tell of it. */
const LAG = 5 * 60_000;

/** Until when a recommendation stays out of its lists, by its kind and listing. */
const until = new Map<string, number>();
onUserReset(() => until.clear());

/** What the seller has accepted or ignored, of one kind: it stays away, though the marketplace is late. */
export const dealtWith = (type: string) => ({
  add: (listingId: string) => void until.set(`${type}/${listingId}`, Date.now() + LAG),
  /** The seller has taken it back. */
  delete: (listingId: string) => void until.delete(`${type}/${listingId}`),
  has: (listingId: string) => Date.now() < (until.get(`${type}/${listingId}`) ?? 0),
});
