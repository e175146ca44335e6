import dayjs, {type Dayjs} from 'dayjs';
import {remember, type Shop} from '../../market';
import {hoursAgo} from '../../shop/calendar';
import {type Listing, listingsOf} from '../../shop/listings';
import {returnsOf} from '../returns/returns';

/** What came back of one order, as claims look at it. */
export interface ReturnLine {
  returnId: string;
  orderId: string;
  itemId: string;
  listing: Listing;
  quantity: number;
  type: string;
  reason: string;
  completedAt: Dayjs;
  /** Where the buyer keeps the product, the claim is another one. */
  expectation: 'expect' | 'dont_expect';
  /** The marketplace pays without being asked. */
  isPaidByItself: boolean;
  /** Why no claim can be made. */
  refusal?: string;
}

const OLD_RETURNS = 42;

/** These came back whole, stayed with the buyer or were paid by themselves; the others can be claimed for. */
const special: Record<number, Partial<ReturnLine>> = {
  30: {refusal: 'The courier’s photos show the product undamaged'},
  31: {refusal: 'The courier’s photos show the product undamaged'},
  33: {expectation: 'dont_expect'},
  36: {isPaidByItself: true, refusal: 'The amount has been paid'},
};

/** Before the shop's present orders. */
const oldReturn = (listing: Listing, index: number): ReturnLine => ({
  returnId: `RT${4100 + index}`,
  orderId: `OD4309${100417 + index * 1371}`,
  itemId: `OI4309${100417 + index * 1371}1`,
  listing,
  quantity: index % 6 === 5 ? 2 : 1,
  type: index % 3 === 1 ? 'courier_return' : 'customer_return',
  reason: index % 2 ? 'damaged_product' : 'not_as_described',
  completedAt: hoursAgo(index * 31 + 50),
  expectation: 'expect',
  isPaidByItself: false,
  ...special[index],
});

/** All that has come back to the shop, the newest first. */
export const returnLinesOf = remember((shop: Shop): ReturnLine[] => {
  const listings = listingsOf(shop);
  if (listings.length === 0) return [];
  const present = returnsOf(shop)
    .filter(({phase}) => phase === 'completed')
    .map(({id, line, type, reason, completedAt = dayjs()}): ReturnLine => ({
      returnId: id,
      orderId: line.orderId,
      itemId: line.itemId,
      listing: line.listing,
      quantity: line.quantity,
      type,
      reason,
      completedAt,
      expectation: 'expect',
      isPaidByItself: false,
    }));
  const old = Array.from({length: OLD_RETURNS}, (_, index) =>
    oldReturn(listings[(index * 5 + 3) % listings.length], index),
  );
  return [...present, ...old];
});
