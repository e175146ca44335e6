import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../../api';
import {remember, type Shop} from '../../market';
import {type Buyer, buyers} from '../../shop/buyers';
import {type Listing, listingsOf} from '../../shop/listings';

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
type Phase = 'onHold' | 'toPack' | 'packed' | 'readyToShip' | 'delivered' | 'cancelled';

/** Each phase allows other actions. */
export const phases: Record<Phase, {status: string; display: string; actions: string[]}> = {
  onHold: {status: 'ON_HOLD', display: 'On Hold', actions: ['cancel']},
  toPack: {status: 'PENDING', display: 'Approved', actions: ['create_label', 'cancel']},
  packed: {status: 'PENDING', display: 'Packed', actions: ['print_label', 'dispatch', 'cancel']},
  readyToShip: {status: 'SHIP', display: 'Ready to Ship', actions: ['track_shipment']},
  delivered: {status: 'ARCHIVE', display: 'Delivered', actions: ['track_shipment']},
  cancelled: {status: 'ARCHIVE', display: 'Cancelled', actions: []},
};

export interface Shipment {
  id: string;
  trackingId: string;
  lines: Line[];
  phase: Phase;
  courier: string;
  buyer: Buyer;
  /** Otherwise the courier collects the money. */
  isPaid: boolean;
  orderedAt: Dayjs;
  dispatchAfter: Dayjs;
  dispatchBy: Dayjs;
  cancelledBecause?: string;
}

export const couriers: Record<string, string> = {
  SAHYADRI: 'Sahyadri Logistics',
  NEELGIRI: 'Neelgiri Express',
  DECCAN: 'Deccan Couriers',
  KONKAN: 'Konkan Cargo',
};

interface Wanted {
  vertical?: string;
  quantity?: number;
  /** The vertical of what ships along. */
  gift?: string;
}

/** The newest first. A shop that doesn't sell what is wanted here has sold something else. */
const samples: [phase: Phase, wanted: Wanted[], courier?: string][] = [
  ['toPack', [{vertical: 'mobile'}], 'KONKAN'],
  ['toPack', [{vertical: 'medicine', quantity: 2}]],
  ['toPack', [{vertical: 'lunch_box', gift: 'water_bottle'}, {vertical: 'headphone'}]],
  ['packed', [{vertical: 'saree'}]],
  ...fill('toPack', 9),
  ...fill('packed', 4),
  ...fill('toPack', 7),
  ...fill('onHold', 3),
  ...fill('readyToShip', 4),
  ...fill('delivered', 26),
  ['cancelled', [{vertical: 'wall_clock'}]],
];

function fill(phase: Phase, count: number): [Phase, Wanted[]][] {
  return Array.from({length: count}, (_, index) => [phase, [{quantity: index % 5 === 4 ? 2 : 1}]]);
}

/** Minutes between one order and the next, over and over. */
const pauses = [50, 25, 190, 130, 340, 45, 155, 560, 100, 35];

const minutesAgo = (index: number) =>
  Array.from({length: index + 1}, (_, order) => pauses[order % pauses.length]).reduce(
    (sum, pause) => sum + pause,
  );

export const shipmentsOf = remember((shop: Shop): Shipment[] => {
  const sold = listingsOf(shop).filter(({status}) => status === 'ACTIVE');
  if (sold.length === 0) return [];
  const firstOf = (vertical?: string) => sold.find(({product}) => product.vertical === vertical);
  return samples.map(([phase, wanted, courier], index) => {
    const orderedAt = dayjs().subtract(minutesAgo(index), 'minute');
    // What is on hold leaves on a later day, which the buyer has chosen.
    const dispatchAfter = phase === 'onHold' ? dayjs().add(1, 'day') : orderedAt;
    return {
      id: `SH${7001 + index}`,
      trackingId: `TRK${98001 + index}`,
      lines: wanted.map(({vertical, quantity = 1, gift}, position) => {
        const listing = firstOf(vertical) ?? sold[(index * 7) % sold.length];
        return {
          orderId: `OD${4310001 + index}`,
          itemId: `OI${4310001 + index}${position + 1}`,
          listing,
          quantity,
          price: listing.price,
          gift: firstOf(gift),
        };
      }),
      phase,
      courier: courier ?? Object.keys(couriers)[index % 3],
      buyer: buyers[index % buyers.length],
      isPaid: index % 3 !== 1,
      orderedAt,
      dispatchAfter,
      // What was ordered later may have to leave earlier.
      dispatchBy: dispatchAfter
        .add(index % 4 === 3 ? 1 : 2, 'day')
        .hour(18)
        .minute(0),
      cancelledBecause: phase === 'cancelled' ? 'Product is out of stock' : undefined,
    };
  });
});

export function shipmentWith(shop: Shop, key: 'id' | 'trackingId', value: string): Shipment {
  const shipment = shipmentsOf(shop).find(known => known[key] === value);
  if (!shipment) throw new Refusal(404, {message: `There is no shipment ${value}`});
  return shipment;
}

export const kilogramsOf = ({lines}: Shipment): number =>
  lines.reduce((sum, {listing, quantity}) => sum + listing.product.kilograms * quantity, 0);

export const isLate = ({phase, dispatchBy}: Shipment): boolean =>
  phases[phase].status === 'PENDING' && dispatchBy.isBefore(dayjs());

export const hasLabel = ({phase}: Shipment): boolean => phase !== 'onHold' && phase !== 'toPack';

/** Takes a shipment one step on; refuses what has been done before. */
export function advance(shipment: Shipment, from: Phase, to: Phase): void {
  if (shipment.phase !== from) {
    throw new Refusal(400, {message: `This shipment is ${phases[shipment.phase].display}`});
  }
  shipment.phase = to;
}
