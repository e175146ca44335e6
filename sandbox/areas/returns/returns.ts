import dayjs, {type Dayjs} from 'dayjs';
import {remember, type Shop} from '../../market';
import {placesOf} from '../../shop/places';
import {type Line, type Shipment, shipmentsOf} from '../orders/shipments';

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

const REACHING_TODAY = 7;
const UNDER_WAY = 18;

const phaseOf = (index: number): Return['phase'] => {
  if (index < REACHING_TODAY) return 'reachingToday';
  return index < UNDER_WAY ? 'onTheWay' : 'completed';
};

/** Much of what was delivered comes back, in a demo. */
export const returnsOf = remember((shop: Shop): Return[] => {
  const [mainPlace, otherPlace = mainPlace] = placesOf(shop);
  return shipmentsOf(shop)
    .filter(({phase}) => phase === 'delivered')
    .map((shipment, index) => {
      const deliveredAt = shipment.orderedAt.add(60, 'hour');
      const hoursSince = Math.max(dayjs().diff(deliveredAt, 'hour'), 0);
      const phase = phaseOf(index);
      return {
        ...reasons[index % reasons.length],
        id: `RT${5201 + index}`,
        trackingId: `RTN${61001 + index}`,
        shipment,
        line: shipment.lines[0],
        phase,
        placeId: (index % 4 === 3 ? otherPlace : mainPlace).id,
        deliveredAt,
        requestedAt: deliveredAt.add(hoursSince / 2, 'hour'),
        completedAt: phase === 'completed' ? deliveredAt.add(hoursSince * 0.9, 'hour') : undefined,
      };
    });
});
