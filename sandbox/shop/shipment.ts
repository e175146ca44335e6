import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../api';
import {type Buyer} from './buyers';
import {pickupAfter} from './calendar';
import {type Listing} from './listings';

export interface Line {
  orderId: string;
  itemId: string;
  listing: Listing;
  quantity: number;
  /** Of one piece on the day of the order, in rupees. */
  price: number;
  /** Ships along for nothing. */
  gift?: Listing;
}

/** How far a shipment has come. */
export type Phase =
  'onHold' | 'toPack' | 'packed' | 'readyToShip' | 'delivered' | 'undelivered' | 'cancelled';

/** Each phase allows other actions. */
export const phases: Record<Phase, {status: string; display: string; actions: string[]}> = {
  onHold: {status: 'ON_HOLD', display: 'On Hold', actions: ['cancel']},
  toPack: {status: 'PENDING', display: 'Approved', actions: ['create_label', 'cancel']},
  packed: {status: 'PENDING', display: 'Packed', actions: ['print_label', 'dispatch', 'cancel']},
  readyToShip: {status: 'SHIP', display: 'Ready to Ship', actions: ['track_shipment']},
  delivered: {status: 'ARCHIVE', display: 'Delivered', actions: ['track_shipment']},
  undelivered: {status: 'ARCHIVE', display: 'Returned', actions: ['track_shipment']},
  cancelled: {status: 'ARCHIVE', display: 'Cancelled', actions: []},
};

export interface Shipment {
  id: string;
  trackingId: string;
  /** How many orders have come in since, when the shop was opened. */
  number: number;
  lines: Line[];
  phase: Phase;
  courier: string;
  buyer: Buyer;
  /** Otherwise the courier collects the money. */
  isPaid: boolean;
  /** In percent of the price. */
  offer: number;
  orderedAt: Dayjs;
  dispatchAfter: Dayjs;
  dispatchBy: Dayjs;
  /** When the seller handed it over to the next pickup. */
  dispatchedAt?: Dayjs;
  /** When the courier was at the buyer's door. */
  deliveredAt?: Dayjs;
  cancelledBecause?: string;
}

export const couriers: Record<string, string> = {
  SAHYADRI: 'Sahyadri Logistics',
  NEELGIRI: 'Neelgiri Express',
  DECCAN: 'Deccan Couriers',
  KONKAN: 'Konkan Cargo',
};

export const kilogramsOf = ({lines}: Shipment): number =>
  lines.reduce((sum, {listing, quantity}) => sum + listing.product.kilograms * quantity, 0);

/** It should have left by now. */
export const isLate = ({phase, dispatchBy}: Shipment): boolean =>
  phases[phase].status === 'PENDING' && !dispatchBy.isAfter(dayjs());

/** It has left, but not by the day that was promised. */
export const leftLate = ({dispatchBy, dispatchedAt}: Shipment): boolean =>
  !!dispatchedAt && dispatchBy.isBefore(dispatchedAt);

export const hasLabel = ({phase}: Shipment): boolean => phase !== 'onHold' && phase !== 'toPack';

/** It lies with the seller, ready for the courier. */
export const awaitsPickup = ({phase, dispatchedAt}: Shipment): boolean =>
  phase === 'packed' || (phase === 'readyToShip' && pickupAfter(dispatchedAt!).isAfter(dayjs()));

/** One in eight is given back, or finds nobody at home. */
export const comesBack = ({number, deliveredAt}: Shipment): boolean =>
  number % 8 === 1 && !!deliveredAt;

/** Takes a shipment one step on; refuses what has been done before. */
export function advance(shipment: Shipment, from: Phase, to: Phase): void {
  if (shipment.phase !== from) {
    throw new Refusal(400, {message: `This shipment is ${phases[shipment.phase].display}`});
  }
  shipment.phase = to;
  if (to === 'readyToShip') shipment.dispatchedAt = dayjs();
}
