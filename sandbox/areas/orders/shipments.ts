import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../../api';
import {remember, type Shop} from '../../market';
import {type Product, products} from './products';

export interface Line {
  orderId: string;
  itemId: string;
  product: Product;
  quantity: number;
  /** Ships along for nothing. */
  gift?: Product;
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
  buyer: string;
  address: string;
  orderedAt: Dayjs;
  dispatchBy: Dayjs;
  cancelledBecause?: string;
}

export const couriers: Record<string, string> = {
  SAHYADRI: 'Sahyadri Logistics',
  NEELGIRI: 'Neelgiri Express',
  DECCAN: 'Deccan Couriers',
  KONKAN: 'Konkan Cargo',
};

const buyers = [
  ['Ravi Kulkarni', '14 Shivaji Path, Pune 411005'],
  ['Fatima Sheikh', '3 Station Road, Nagpur 440001'],
  ['Anitha Reddy', '27 Lake View Colony, Hyderabad 500034'],
  ['Joseph D’Souza', '8 Church Street, Margao 403601'],
  ['Simran Kaur', '112 Model Town, Ludhiana 141002'],
];

type Contents = Pick<Line, 'product' | 'quantity' | 'gift'>[];

const {phone, medicine, lunchBox, bottle, earphones, saree, clock} = products;
const one = (product: Product): Contents => [{product, quantity: 1}];

/** The newest first. */
const samples: [phase: Phase, contents: Contents, courier?: string][] = [
  ['toPack', one(phone), 'KONKAN'],
  ['toPack', [{product: medicine, quantity: 2}]],
  ['toPack', [{product: lunchBox, quantity: 1, gift: bottle}, ...one(earphones)]],
  ['packed', one(saree)],
  ...fill('toPack', 9),
  ...fill('packed', 4),
  ...fill('toPack', 7),
  ...fill('onHold', 3),
  ...fill('readyToShip', 4),
  ...fill('delivered', 12),
  ['cancelled', one(clock)],
];

function fill(phase: Phase, count: number): [Phase, Contents][] {
  const usual = [clock, bottle, saree, lunchBox, earphones];
  return Array.from({length: count}, (_, index) => [phase, one(usual[index % usual.length])]);
}

/** A shop that is still being set up has sold nothing yet. */
export const shipmentsOf = remember(({seller}: Shop): Shipment[] =>
  seller.profile.state_details?.state === 'ONBOARDING' ? [] : samples.map(sampleShipment),
);

function sampleShipment(
  [phase, contents, courier]: (typeof samples)[number],
  index: number,
): Shipment {
  const [buyer, address] = buyers[index % buyers.length];
  const orderedAt = dayjs().subtract(index * 3 + 1, 'hour');
  return {
    id: `SH${7001 + index}`,
    trackingId: `TRK${98001 + index}`,
    lines: contents.map((line, position) => ({
      ...line,
      orderId: `OD${4310001 + index}`,
      itemId: `OI${4310001 + index}${position + 1}`,
    })),
    phase,
    courier: courier ?? Object.keys(couriers)[index % 3],
    buyer,
    address,
    orderedAt,
    // What was ordered later may have to leave earlier.
    dispatchBy: orderedAt
      .add(index % 4 === 3 ? 1 : 2, 'day')
      .hour(18)
      .minute(0),
    cancelledBecause: phase === 'cancelled' ? 'Product is out of stock' : undefined,
  };
}

export function shipmentWith(shop: Shop, key: 'id' | 'trackingId', value: string): Shipment {
  const shipment = shipmentsOf(shop).find(known => known[key] === value);
  if (!shipment) throw new Refusal(404, {message: `There is no shipment ${value}`});
  return shipment;
}

export const hasLabel = ({phase}: Shipment): boolean => phase !== 'onHold' && phase !== 'toPack';

/** Takes a shipment one step on; refuses what has been done before. */
export function advance(shipment: Shipment, from: Phase, to: Phase): void {
  if (shipment.phase !== from) {
    throw new Refusal(400, {message: `This shipment is ${phases[shipment.phase].display}`});
  }
  shipment.phase = to;
}
