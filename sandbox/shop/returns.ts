import dayjs, {type Dayjs} from 'dayjs';
import {remember, type Shop} from '../market';
import {allShipmentsOf, comesBack, type Line, type Shipment} from './orders';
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
  {type: 'courier_return', reason: 'buyer_not_at_home', subReason: '', action: ''},
  {
    type: 'customer_return',
    reason: 'not_as_described',
    subReason: 'colour_differs',
    action: 'refund_expect',
  },
];

/** How long a parcel takes from the buyer's order back to the seller, in days. */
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
      const deliveredAt = shipment.deliveredAt!;
      const hoursSince = dayjs().diff(deliveredAt, 'hour', true);
      const phase = phaseOf(shipment);
      const hoursBack = shipment.phase === 'undelivered' ? 120 : 24 * (REACHING_TODAY - 2);
      return {
        ...reasons[turn % reasons.length],
        id: `RT${5170 + number}`,
        trackingId: `RTN${60970 + number}`,
        shipment,
        line: lines[0],
        phase,
        placeId: (turn % 6 === 5 ? otherPlace : mainPlace).id,
        deliveredAt,
        requestedAt: deliveredAt.add(Math.min(hoursSince / 2, 3 + (turn % 17)), 'hour'),
        completedAt:
          phase === 'completed'
            ? deliveredAt.add(Math.min(hoursSince * 0.9, hoursBack), 'hour')
            : undefined,
      };
    });
});
