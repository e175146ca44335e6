import dayjs, {type Dayjs} from 'dayjs';

/** As servers write it: in milliseconds, or as text. */
type Moment = string | number | null | undefined;

/** Some texts end in "+0530", which not every phone reads. */
export const readMoment = (date: Moment): Dayjs =>
  dayjs(typeof date === 'number' ? date : (date?.replace(/(T.*[+-]\d\d)(\d\d)$/, '$1:$2') ?? ''));

/** "Mar 9, 4:05 PM", for what happened lately. No text for a date that is missing or unreadable. */
export function formatDate(date: Moment, format = 'MMM D, h:mm A'): string {
  const moment = readMoment(date);
  return moment.isValid() ? moment.format(format) : '';
}
