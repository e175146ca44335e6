import dayjs, {type Dayjs} from 'dayjs';
import {remember, type Shop} from '../../market';
import {type Buyer, buyers} from '../../shop/buyers';
import {type Listing, listingsOf} from '../../shop/listings';
import {placesOf} from '../../shop/places';

interface Line {
  orderId: string;
  itemId: string;
  listing: Listing;
  quantity: number;
}

/** How far an order has come in the warehouse. */
type Stage = 'urgent' | 'open' | 'handover' | 'upcoming';

/** Why the seller should look at an order now. */
export type Alert = 'BREACHED' | 'TO_BE_BREACHED' | 'TO_BE_REATTEMPTED';

/** What the warehouse's workers collect in one round. */
export type Round = 'PENDING' | 'SIDELINED' | 'LABEL_READY';

export interface SmartShipment {
  placeId: string;
  stage: Stage;
  alert?: Alert;
  round: Round;
  picklistId: string;
  lines: Line[];
  size: 'SMALL' | 'MEDIUM' | 'LARGE';
  payment: 'cod' | 'prepaid';
  /** Who takes it on. */
  partner: string;
  buyer: Buyer;
  orderedAt: Dayjs;
  dispatchBy: Dayjs;
}

const pick = <Choice>(index: number, choices: readonly Choice[]) => choices[index % choices.length];

/** By place: how many orders stand at each stage. */
const work: Record<Stage, number>[] = [
  {urgent: 12, open: 14, handover: 9, upcoming: 6},
  {urgent: 2, open: 4, handover: 3, upcoming: 1},
];

const partnersOf = [['SAHYADRI', 'NEELGIRI', 'DECCAN'], ['KONKAN']];

/** When an order has to leave the warehouse, in minutes from now. */
const deadlines: Record<Alert, number> = {
  BREACHED: -150,
  TO_BE_BREACHED: 80,
  TO_BE_REATTEMPTED: 300,
};

const alerts: Partial<Record<Stage, Alert[]>> = {
  urgent: ['BREACHED', 'TO_BE_BREACHED'],
  handover: ['TO_BE_REATTEMPTED'],
};

/** The first order of a place has three items; the next two shipments belong to one order. */
const itemsIn = (index: number) => (index === 0 ? 3 : 1);
const orderOf = (index: number) => (index === 2 ? 1 : index);

/** What the marketplace's people pack and hand over for the seller. */
export const smartShipmentsOf = remember((shop: Shop): SmartShipment[] => {
  const sold = listingsOf(shop).filter(({status}) => status === 'ACTIVE');
  return placesOf(shop).flatMap(({id: placeId}, place) => {
    const stages = Object.entries(pick(place, work)).flatMap(([stage, count]) =>
      Array<Stage>(count).fill(stage as Stage),
    );
    return stages.map((stage, index): SmartShipment => {
      const orderId = `OD${7710001 + place * 1000 + orderOf(index)}`;
      const orderedAt = dayjs().subtract(index * 47 + 200, 'minute');
      const alert = index % 3 === 0 ? alerts[stage] && pick(index / 3, alerts[stage]) : undefined;
      return {
        placeId,
        stage,
        alert,
        round: pick(index, ['PENDING', 'SIDELINED', 'LABEL_READY']),
        picklistId: `PL${4100 + place * 100 + (index % 5)}`,
        lines: Array.from({length: itemsIn(index)}, (_, item) => ({
          orderId,
          itemId: `OI${7710001 + place * 1000 + index}${item + 1}`,
          listing: pick(index * 5 + item, sold),
          quantity: index % 6 === 5 ? 2 : 1,
        })),
        size: pick(index, ['SMALL', 'MEDIUM', 'SMALL', 'LARGE']),
        payment: pick(index, ['prepaid', 'cod']),
        partner: pick(index, pick(place, partnersOf)),
        buyer: pick(index * 3 + place, buyers),
        orderedAt,
        dispatchBy: alert
          ? dayjs().add(deadlines[alert], 'minute')
          : dayjs()
              .add(stage === 'upcoming' ? 3 : 1, 'day')
              .hour(18)
              .minute(0),
      };
    });
  });
});
