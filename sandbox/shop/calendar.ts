import dayjs, {type Dayjs} from 'dayjs';

/** About so long ago: what happens in a shop does not happen on the hour. */
export const hoursAgo = (hours: number): Dayjs =>
  dayjs().subtract(hours * 60 + ((hours * 37) % 60), 'minute');

/** So many days from now on; a negative start lies behind. */
export const period = (startsIn: number, lasts: number) => {
  const start = dayjs().startOf('day').add(startsIn, 'day');
  return {start, end: start.add(lasts, 'day').endOf('day')};
};

/** A week up to a feast; where that is too near or far, a sale lies so many days ahead all the same. */
function saleUpTo(feast: string, startsIn: number) {
  const today = dayjs().startOf('day');
  const thisYears = dayjs(`${today.year()}-${feast}`);
  const last = thisYears.isBefore(today) ? thisYears.add(1, 'year') : thisYears;
  const daysAhead = last.diff(today, 'day') - 6;
  return period(daysAhead > 4 && daysAhead < 45 ? daysAhead : startsIn, 6);
}

/** The next big sales: whoever names one asks here. */
export const kiteSale = () => saleUpTo('01-14', 14);
export const republicDaySale = () => saleUpTo('01-26', 26);

/** Until then a product has to be offered to be part of the sale. */
export const lastDayToJoin = ({start}: ReturnType<typeof period>) => start.subtract(4, 'day');

/** At 4 PM the couriers collect what is ready, and the bank gets its payments. */
export function pickupAfter(moment: Dayjs): Dayjs {
  const sameDay = moment.startOf('day').hour(16);
  return sameDay.isAfter(moment) ? sameDay : sameDay.add(1, 'day');
}
