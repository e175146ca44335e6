import dayjs, {type Dayjs} from 'dayjs';
import {remember, type Shop} from '../../market';
import {buyers} from '../../shop/buyers';
import {type Listing, listingsOf} from '../../shop/listings';
import {dayText, rupees} from '../../texts';
import {type Shipment, shipmentsOf} from '../orders/shipments';
import {returnsOf} from '../returns/returns';
import {breakupOf, type Sale} from './breakup';
import {amountOf, type Service, servicesOn} from './services';

type Context = 'last' | 'next' | 'outstanding';
type SettlementType = 'prepaid' | 'postpaid';

/** What reaches the seller's bank at one time for one kind of orders. */
export interface Payout {
  /** Of the advice that the bank gets. */
  id: string;
  context: Context;
  type: SettlementType;
  day: Dayjs;
  sales: Sale[];
  services: Service[];
}

export const totalOf = ({sales, services}: Payout): number =>
  [...sales.map(sale => breakupOf(sale).net_amount), ...services.map(amountOf)].reduce(
    (total, amount) => total + amount,
    0,
  );

/** Of hundredths, as a bank statement has it: `12,075.40`. */
export const money = (amount: number): string =>
  (amount / 100).toLocaleString('en-IN', {minimumFractionDigits: 2});

const types: SettlementType[] = ['postpaid', 'prepaid'];
const isTypeOf = (type: SettlementType, sale: {isPaid: boolean}) =>
  sale.isPaid === (type === 'prepaid');

/** The bank gets its advices on these days of the week. */
const TUESDAY = 2;
const FRIDAY = 5;

function payoutDay(from: Dayjs, step: 1 | -1): Dayjs {
  let day = from.add(step, 'day');
  while (![TUESDAY, FRIDAY].includes(day.day())) day = day.add(step, 'day');
  return day;
}

function salesOf({id, lines, buyer, isPaid, orderedAt}: Shipment, index: number): Sale[] {
  return lines.map(({orderId, itemId, listing, quantity, price}) => ({
    orderId,
    itemId,
    shipmentId: id,
    product: listing.product,
    quantity,
    price,
    buyer,
    isPaid,
    soldOn: dayText(orderedAt),
    offer: index % 3 === 0 ? 10 : 0,
    isReturned: false,
  }));
}

/** What has been delivered is paid next, and what is on its way after that. */
function comingPayouts(shop: Shop): Payout[] {
  const yesterday = dayjs().startOf('day').subtract(1, 'day');
  const next = payoutDay(yesterday, 1);
  const contexts: [Context, Shipment['phase'], Dayjs][] = [
    ['next', 'delivered', next],
    ['outstanding', 'readyToShip', payoutDay(next, 1)],
  ];
  const cameBack = returnsOf(shop).flatMap(({phase, line}) =>
    phase === 'completed' ? line.itemId : [],
  );
  return contexts.flatMap(([context, phase, day]) => {
    const sales = shipmentsOf(shop)
      .filter(shipment => shipment.phase === phase)
      .flatMap(salesOf)
      .map(sale => (cameBack.includes(sale.itemId) ? {...sale, offer: 0, isReturned: true} : sale));
    return types.map((type, position) => ({
      id: `ADV-${context}-${type}`.toUpperCase(),
      context,
      type,
      day,
      sales: sales.filter(sale => isTypeOf(type, sale)),
      services: context === 'next' && position === 0 ? servicesOn(0) : [],
    }));
  });
}

const PAST_PAYOUTS = 50;

/** Sold so long ago that the order lists no longer have it. */
function pastSale(listings: Listing[], number: number, type: SettlementType, day: Dayjs): Sale {
  const {product, price} = listings[(number * 11) % listings.length];
  const isReturned = number % 13 === 6;
  return {
    orderId: `OD${4300000 - number}`,
    itemId: `OI${4300000 - number}1`,
    product,
    quantity: number % 7 === 3 ? 2 : 1,
    price,
    buyer: buyers[number % buyers.length],
    isPaid: type === 'prepaid',
    soldOn: dayText(day.subtract(9, 'day')),
    offer: number % 4 === 1 && !isReturned ? 10 : 0,
    isReturned,
  };
}

const pastPayouts = remember((shop: Shop): Payout[] => {
  const listings = listingsOf(shop);
  if (listings.length === 0) return [];
  let day = dayjs().startOf('day');
  return Array.from({length: PAST_PAYOUTS}).flatMap((_, age) => {
    day = payoutDay(day, -1);
    return types.map((type, position): Payout => {
      const number = 2 * age + position;
      return {
        id: `ADV${83100 - number}`,
        context: 'last',
        type,
        day,
        sales: Array.from({length: 4 + (number % 9)}, (_, item) =>
          pastSale(listings, number * 12 + item, type, day),
        ),
        services: servicesOn(number),
      };
    });
  });
});

/** The latest of those that have been paid come first. */
export const payoutsOf = (shop: Shop): Payout[] => [...comingPayouts(shop), ...pastPayouts(shop)];

/** What reaches the bank next, or did so last; and when. */
export function newestPayment(shop: Shop, context: Context) {
  const payouts = payoutsOf(shop).filter(payout => payout.context === context);
  const [{day}] = payouts;
  const total = payouts.slice(0, types.length).reduce((sum, payout) => sum + totalOf(payout), 0);
  return {total: rupees(total / 100), day};
}
