import dayjs, {type Dayjs} from 'dayjs';

/** About so long ago: what happens in a shop does not happen on the hour. */
export const hoursAgo = (hours: number): Dayjs =>
  dayjs().subtract(hours * 60 + ((hours * 37) % 60), 'minute');

/** So many days from now on; a negative start lies behind. */
export const period = (startsIn: number, lasts: number) => {
  const start = dayjs().startOf('day').add(startsIn, 'day');
  return {start, end: start.add(lasts, 'day').endOf('day')};
};

/** The next big sales, so many days ahead whenever the shops are opened: whoever names one asks here. */
export const kiteSale = () => period(14, 6);
export const republicDaySale = () => period(26, 6);

/** Until then a product has to be offered to be part of the sale. */
export const lastDayToJoin = ({start}: ReturnType<typeof period>) => start.subtract(4, 'day');
