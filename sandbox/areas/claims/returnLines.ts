import {type Dayjs} from 'dayjs';
import {remember, type Shop} from '../../market';
import {type Listing} from '../../shop/listings';
import {returnsOf} from '../../shop/returns';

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

/** Some by their places: they came back whole, stayed with the buyer or were paid by themselves. */
const special: Record<number, Partial<ReturnLine>> = {
  3: {refusal: 'The courier’s photos show the product undamaged'},
  41: {expectation: 'dont_expect'},
  44: {isPaidByItself: true, refusal: 'The amount has been paid'},
};

/** All that has come back to the shop, the latest first. */
export const returnLinesOf = remember((shop: Shop): ReturnLine[] =>
  returnsOf(shop)
    .flatMap(({completedAt, ...returned}) => (completedAt ? [{...returned, completedAt}] : []))
    .sort((one, other) => other.completedAt.diff(one.completedAt))
    .map(({id, line, type, reason, completedAt}, place) => ({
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
      ...special[place],
    })),
);
