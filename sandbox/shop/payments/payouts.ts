import dayjs, {type Dayjs} from 'dayjs';
import {isOpen, remember, type Shop} from '../../market';
import {rupees} from '../../texts';
import {pickupAfter} from '../calendar';
import {allShipmentsOf} from '../orders';
import {comesBack, type Shipment} from '../shipment';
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

/** The bank gets its advices on Tuesdays and Fridays. */
const isPayday = (day: Dayjs) => [2, 5].includes(day.day());

function paydayFrom(day: Dayjs, step: 1 | -1): Dayjs {
  while (!isPayday(day)) day = day.add(step, 'day');
  return day;
}

const paydayBefore = (day: Dayjs) => paydayFrom(day.subtract(1, 'day'), -1);

/** Told once: what is due when the shop opens stays so, as its orders do. */
const nextPayday = remember((_shop: Shop) => paydayFrom(pickupAfter(dayjs()), 1));

const salesOf = (shipment: Shipment): Sale[] =>
  shipment.lines.map(({orderId, itemId, listing, quantity, price}) => ({
    orderId,
    itemId,
    shipmentId: shipment.id,
    product: listing.product,
    quantity,
    price,
    buyer: shipment.buyer,
    isPaid: shipment.isPaid,
    soldOn: shipment.orderedAt,
    offer: comesBack(shipment) ? 0 : shipment.offer,
    isReturned: comesBack(shipment),
  }));

/** A payment holds what was delivered since the one before; the last day's parcels wait for the next one. */
function deliveredFor(payday: Dayjs, shop: Shop): Sale[] {
  const [start, end] = [paydayBefore(payday), payday].map(day => day.subtract(1, 'day').valueOf());
  return allShipmentsOf(shop)
    .filter(({deliveredAt}) => {
      const time = deliveredAt?.valueOf() ?? 0;
      return start <= time && time < end;
    })
    .flatMap(salesOf);
}

const payoutsWith = (
  sales: Sale[],
  context: Context,
  day: Dayjs,
  about: (position: number) => Pick<Payout, 'id' | 'services'>,
) =>
  types.map((type, position): Payout => ({
    ...about(position),
    context,
    type,
    day,
    sales: sales.filter(({isPaid}) => isPaid === (type === 'prepaid')),
  }));

/** What has been delivered is paid next, and what is on its way after that. */
function comingPayouts(shop: Shop): Payout[] {
  const next = nextPayday(shop);
  const onTheirWay = allShipmentsOf(shop).filter(({phase}) => phase === 'readyToShip');
  const payouts: [Context, Dayjs, Sale[]][] = [
    ['next', next, deliveredFor(next, shop)],
    ['outstanding', paydayFrom(next.add(1, 'day'), 1), onTheirWay.flatMap(salesOf)],
  ];
  return payouts.flatMap(([context, day, sales]) =>
    payoutsWith(sales, context, day, position => ({
      id: `ADV-${context}-${types[position]}`.toUpperCase(),
      services: context === 'next' && position === 0 ? servicesOn(0) : [],
    })),
  );
}

/** Nearly a year. */
const PAST_PAYOUTS = 100;

const pastPayouts = remember((shop: Shop): Payout[] => {
  if (!isOpen(shop)) return [];
  let day = nextPayday(shop);
  return Array.from({length: PAST_PAYOUTS}).flatMap((_, age) => {
    day = paydayBefore(day);
    return payoutsWith(deliveredFor(day, shop), 'last', day, position => {
      const number = 2 * age + position;
      return {id: `ADV${83100 - number}`, services: servicesOn(number)};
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
