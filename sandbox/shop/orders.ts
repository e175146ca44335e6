import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../api';
import {remember, type Shop} from '../market';
import {buyers} from './buyers';
import {pickupAfter} from './calendar';
import {listingsOf} from './listings';
import {couriers, type Phase, type Shipment} from './shipment';

interface Wanted {
  vertical?: string;
  quantity?: number;
  /** The vertical of what ships along. */
  gift?: string;
}

/** Some orders by their numbers. A shop that doesn't sell what is wanted has sold something else. */
const samples: Partial<Record<number, {phase?: Phase; wanted: Wanted[]; courier?: string}>> = {
  0: {wanted: [{vertical: 'mobile'}], courier: 'KONKAN'},
  1: {wanted: [{vertical: 'medicine', quantity: 2}]},
  2: {wanted: [{vertical: 'lunch_box', gift: 'water_bottle'}, {vertical: 'headphone'}]},
  3: {wanted: [{vertical: 'saree'}], phase: 'packed'},
  57: {wanted: [{vertical: 'wall_clock'}], phase: 'cancelled'},
};

/** In rupees: what costs less is bought several at a time. */
const SMALL_PRICE = 350;
const AT_A_TIME = 4;

/** Minutes between one order and the next, over and over. */
const pauses = [50, 25, 190, 130, 340, 45, 155, 560, 100, 35];

const HOUR = 60;
const DAY = 24 * HOUR;

/** How far an order has come, until it is so many minutes old. */
const progress: [age: number, phase: Phase][] = [
  [33 * HOUR, 'toPack'],
  [43 * HOUR, 'packed'],
  [66 * HOUR, 'toPack'],
  [72 * HOUR, 'onHold'],
  [82.5 * HOUR, 'readyToShip'],
];

/** So long the order lists keep an order, and the shop its books. */
const LISTED = 161 * HOUR;
const KEPT = 365 * DAY;

function phaseOf(number: number, age: number): Phase {
  const [, phase] = progress.find(([limit]) => age < limit) ?? [];
  if (phase) return phase;
  if (number % 64 === 60) return 'cancelled';
  // One in four of those that come back.
  return number % 32 === 17 ? 'undelivered' : 'delivered';
}

/** An order's way through the pickups, of which the next one is given. */
function datesOf(number: number, age: number, phase: Phase, next: Dayjs) {
  const daysWaited = Math.floor(age / DAY);
  const pickup = (days: number) => next.add(24 * (days - daysWaited), 'hour');
  // What is on hold leaves on a later day, which the buyer has chosen.
  if (phase === 'onHold') {
    return {dispatchAfter: next.add(1, 'day'), dispatchBy: next.add(2 + (number % 2), 'day')};
  }
  // The seller packs what leaves next. What was ordered later may have to leave earlier.
  const dispatchBy = phase === 'packed' ? next : pickup(number % 4 === 3 ? 1 : 2);
  if (!['readyToShip', 'delivered', 'undelivered'].includes(phase)) return {dispatchBy};
  const missesPickup = number % 50 === 45;
  const pickedUpAt = missesPickup ? dispatchBy.add(1, 'day') : pickup(1);
  return {
    dispatchBy,
    dispatchedAt: pickedUpAt.subtract(30 + ((number * 37) % 200), 'minute'),
    // In the morning or at noon.
    deliveredAt:
      phase === 'readyToShip'
        ? undefined
        : pickedUpAt.add(16 * HOUR + ((number * 53) % (6 * HOUR)), 'minute'),
  };
}

/** Until lately orders had longer numbers, of which other shops got some 170 between two of ours. */
const orderNumber = (number: number, age: number) =>
  age < LISTED ? 4310001 + number : 4309057916 + Math.round((number - 1) * 171.375);

/** A year of orders, the newest first: all that the shop tells of its business comes from here. */
function openBooks(shop: Shop) {
  const {seed} = shop.seller;
  const sold = listingsOf(shop).filter(({status}) => status === 'ACTIVE');
  const listed: Shipment[] = [];
  const older: Shipment[] = [];
  if (sold.length === 0) return {listed, older};
  // Every seventh listing sells next, and every eighth order comes back. Where their number shares a factor
  // with one of these, it would always be the same few.
  let kinds = sold.length;
  while (kinds % 2 === 0 || kinds % 7 === 0) kinds--;
  const firstOf = (vertical?: string) =>
    vertical ? sold.find(({product}) => product.vertical === vertical) : undefined;
  // One listing in eleven finds no buyers: they take the one before it.
  const boughtAt = (place: number) => sold[place % 11 === 7 ? place - 1 : place];
  const now = dayjs();
  const next = pickupAfter(now);
  // Each shop is busy in its own way.
  const pace = 1 + ((seed * 3) % 8) / 8;
  let age = 0;
  for (let number = 0; age < KEPT; number++) {
    age += pauses[(number + seed) % pauses.length] * pace;
    const sample = samples[number];
    const phase = sample?.phase ?? phaseOf(number, age);
    const orderedAt = now.subtract(age, 'minute');
    const wanted: Wanted[] = sample?.wanted ?? [{quantity: number % 7 === 0 ? 2 : 1}];
    const orderId = orderNumber(number, age);
    (age < LISTED ? listed : older).push({
      id: `SH${7001 + number}`,
      trackingId: `TRK${98001 + number}`,
      number,
      lines: wanted.map(({vertical, quantity = 1, gift}, position) => {
        const listing = firstOf(vertical) ?? boughtAt((number * 7 + seed) % kinds);
        const isCheap = !sample && listing.price < SMALL_PRICE;
        return {
          orderId: `OD${orderId}`,
          itemId: `OI${orderId}${position + 1}`,
          listing,
          quantity: isCheap ? quantity * AT_A_TIME : quantity,
          price: listing.price,
          gift: firstOf(gift),
        };
      }),
      phase,
      courier: sample?.courier ?? Object.keys(couriers)[number % 3],
      buyer: buyers[(number + seed) % buyers.length],
      isPaid: number % 3 !== 1,
      offer: number % 4 === 3 ? 10 : 0,
      orderedAt,
      dispatchAfter: orderedAt,
      ...datesOf(number, age, phase, next),
      cancelledBecause: phase === 'cancelled' ? 'Product is out of stock' : undefined,
    });
  }
  return {listed, older};
}

const booksOf = remember(openBooks);

/** What the order lists show. */
export const shipmentsOf = (shop: Shop): Shipment[] => booksOf(shop).listed;

/** Those, too, that have left the order lists. */
export const allShipmentsOf = (shop: Shop): Shipment[] => Object.values(booksOf(shop)).flat();

export function shipmentWith(shop: Shop, key: 'id' | 'trackingId', value: string): Shipment {
  const shipment = allShipmentsOf(shop).find(known => known[key] === value);
  if (!shipment) throw new Refusal(404, {message: `There is no shipment ${value}`});
  return shipment;
}
