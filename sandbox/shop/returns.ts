import dayjs, {type Dayjs} from 'dayjs';
import {remember, type Shop} from '../market';
import {allShipmentsOf} from './orders';
import {comesBack, type Line, type Shipment} from './shipment';
import {placesOf} from './places';

interface Reason {
  type: 'customer_return' | 'courier_return';
  reason: string;
  subReason: string;
  comment?: string;
  /** What the buyer asks for, and whether they wait for it. */
  action: string;
}

export interface Return extends Reason {
  id: string;
  trackingId: string;
  shipment: Shipment;
  line: Line;
  /** Today's come in now, the others are on their way. */
  phase: 'reachingToday' | 'onTheWay' | 'completed';
  /** The warehouse that it comes to. */
  placeId: string;
  deliveredAt: Dayjs;
  requestedAt: Dayjs;
  completedAt?: Dayjs;
}

const reasons: Reason[] = [
  {
    type: 'customer_return',
    reason: 'wrong_product',
    subReason: 'another_variant',
    comment: 'I ordered another one of this kind.',
    action: 'wait_exchange',
  },
  {
    type: 'customer_return',
    reason: 'damaged_product',
    subReason: 'broken_on_arrival',
    comment: 'The box was open when it came.',
    action: 'replace_expect',
  },
  {
    type: 'customer_return',
    reason: 'not_as_described',
    subReason: 'colour_differs',
    action: 'refund_expect',
  },
];

/** So long after a return has come in, the seller can say that something is wrong with it. */
export const DAYS_TO_CLAIM = 14;

const nobodyAtHome: Reason = {
  type: 'courier_return',
  reason: 'buyer_not_at_home',
  subReason: '',
  action: '',
};

/** By the days since the order: until then a return is on its way, and comes in. */
const ON_THE_WAY = 17.7;
const REACHING_TODAY = 26;

function phaseOf({phase, orderedAt}: Shipment): Return['phase'] {
  const days = dayjs().diff(orderedAt, 'day', true);
  // What nobody took in comes back at once.
  if (phase === 'undelivered' || days > REACHING_TODAY) return 'completed';
  return days > ON_THE_WAY ? 'reachingToday' : 'onTheWay';
}

/** All that came back in a year, and what is on its way; the latest orders first. */
export const returnsOf = remember((shop: Shop): Return[] => {
  const [mainPlace, otherPlace = mainPlace] = placesOf(shop);
  return allShipmentsOf(shop)
    .filter(comesBack)
    .map(shipment => {
      const {number, lines} = shipment;
      const turn = Math.floor(number / 8);
      const isUndelivered = shipment.phase === 'undelivered';
      const deliveredAt = shipment.deliveredAt!;
      const hoursSince = dayjs().diff(deliveredAt, 'hour', true);
      const hoursBack = Math.min(hoursSince * 0.9, 24 * (isUndelivered ? 5 : 24));
      const phase = phaseOf(shipment);
      return {
        ...(isUndelivered ? nobodyAtHome : reasons[turn % reasons.length]),
        id: `RT${5170 + number}`,
        trackingId: `RTN${60970 + number}`,
        shipment,
        line: lines[0],
        phase,
        placeId: (turn % 6 === 5 ? otherPlace : mainPlace).id,
        deliveredAt,
        requestedAt: deliveredAt.add(Math.min(hoursSince / 2, 3 + (turn % 17)), 'hour'),
        completedAt: phase === 'completed' ? deliveredAt.add(hoursBack, 'hour') : undefined,
      };
    });
});
