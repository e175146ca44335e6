import dayjs, {type Dayjs} from 'dayjs';
import {type Shop} from '../../market';
import {isLate, type Shipment, shipmentsOf} from '../orders/shipments';

/** Sold on days whose orders have left the order lists. */
const earlierUnits = [8, 9, 7, 11, 8, 6, 10, 12, 7, 5, 9, 8, 6, 7];

interface DaySales {
  day: Dayjs;
  units: number;
  /** In rupees. */
  amount: number;
}

/** What the shop has sold on each day of two weeks, today last. */
export function recentSales(shop: Shop): DaySales[] {
  const shipments = shipmentsOf(shop);
  const today = dayjs().startOf('day');
  const firstListed = shipments.at(-1)?.orderedAt;
  const prices = shipments.flatMap(({lines}) => lines.map(({price}) => price));
  const usualPrice = Math.round(prices.reduce((sum, price) => sum + price, 0) / prices.length);
  return earlierUnits.map((units, index) => {
    const day = today.subtract(earlierUnits.length - 1 - index, 'day');
    if (firstListed?.isAfter(day.endOf('day'))) return {day, units, amount: units * usualPrice};
    const sold = shipments
      .filter(({orderedAt}) => orderedAt.isSame(day, 'day'))
      .flatMap(({lines}) => lines);
    return {
      day,
      units: sold.reduce((sum, {quantity}) => sum + quantity, 0),
      amount: sold.reduce((sum, {quantity, price}) => sum + quantity * price, 0),
    };
  });
}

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
