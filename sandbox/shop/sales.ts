import dayjs, {type Dayjs} from 'dayjs';
import {type Shop} from '../market';
import {type Listing} from './listings';
import {allShipmentsOf, shipmentsOf} from './orders';
import {type Product} from './products/product';
import {type Return, returnsOf} from './returns';
import {isLate, leftLate, type Line, type Shipment} from './shipment';

/** Times that buyers are shown a product, and open it, for each piece that is sold. */
export const SHOWN_FOR_A_SALE = 140;
export const VISITS_FOR_A_SALE = 12;

const between = (from: Dayjs, to: Dayjs) => {
  const [start, end] = [from.valueOf(), to.valueOf()];
  return (moment?: Dayjs) => !!moment && start <= moment.valueOf() && moment.valueOf() < end;
};

const isSold = ({phase}: Shipment) => phase !== 'cancelled';

/** The orders of some days. What was cancelled has not been sold. */
export function soldBetween(shop: Shop, from: Dayjs, to = dayjs()): Shipment[] {
  const isThen = between(from, to);
  return allShipmentsOf(shop).filter(order => isSold(order) && isThen(order.orderedAt));
}

export function sumOf(shipments: Shipment[], products?: Product[]) {
  const lines = shipments
    .flatMap(shipment => shipment.lines)
    .filter(({listing}) => !products || products.includes(listing.product));
  return {
    units: lines.reduce((sum, {quantity}) => sum + quantity, 0),
    /** In rupees. */
    amount: lines.reduce((sum, {quantity, price}) => sum + quantity * price, 0),
  };
}

/** How many pieces were sold of each kind, the most first. */
export function ranking(
  shipments: Shipment[],
  kindOf: (line: Line, shipment: Shipment) => string,
): [kind: string, units: number][] {
  const units = new Map<string, number>();
  for (const shipment of shipments) {
    for (const line of shipment.lines) {
      const kind = kindOf(line, shipment);
      units.set(kind, (units.get(kind) ?? 0) + line.quantity);
    }
  }
  return [...units].sort(([, one], [, other]) => other - one);
}

/** Of one listing, on so many days up to today. */
export const unitsSold = (shop: Shop, listing: Listing, days: number): number =>
  soldBetween(shop, firstOf(days))
    .flatMap(({lines}) => lines)
    .reduce((sum, line) => (line.listing === listing ? sum + line.quantity : sum), 0);

/** The first of so many days, of which today is the last. */
export const firstOf = (days: number): Dayjs =>
  dayjs()
    .startOf('day')
    .subtract(days - 1, 'day');

/** What the shop has sold on each of the last days, today last; of these products where they are named. */
export function recentSales(shop: Shop, days: number, products?: Product[]) {
  return Array.from({length: days}, (_, index) => {
    const day = firstOf(days - index);
    return {day, ...sumOf(soldBetween(shop, day, day.add(1, 'day')), products)};
  });
}

const shareOf = (part: number, whole: number) =>
  whole ? Math.round((part / whole) * 1000) / 10 : undefined;

/** How the shop served its buyers on some days, in percent; unknown where it had nothing to do. */
export function serviceBetween(shop: Shop, from: Dayjs, to = dayjs()) {
  const isThen = between(from, to);
  const all = allShipmentsOf(shop);
  const ordered = all.filter(({orderedAt}) => isThen(orderedAt));
  const due = all.filter(order => isSold(order) && isThen(order.dispatchBy));
  const late = due.filter(order => isLate(order) || leftLate(order));
  return {
    /** Of the parcels that had to leave. */
    late: shareOf(late.length, due.length),
    inTime: shareOf(due.length - late.length, due.length),
    /** Of the orders that came in. */
    cancelled: shareOf(ordered.length - ordered.filter(isSold).length, ordered.length),
  };
}

/** What buyers have asked to give back on some days. */
export const askedBackBetween = (shop: Shop, from: Dayjs, to = dayjs()): Return[] =>
  returnsOf(shop).filter(({requestedAt}) => between(from, to)(requestedAt));

/** How many shipments wait for the seller. */
export function openWork(shop: Shop) {
  const shipments = shipmentsOf(shop);
  const count = (wanted: Shipment['phase']) =>
    shipments.filter(({phase}) => phase === wanted).length;
  return {
    toPack: count('toPack'),
    toHandOver: count('packed'),
    late: shipments.filter(isLate).length,
  };
}
