import dayjs, {type Dayjs} from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** As pickers give it, and as servers write it: in milliseconds, or as text. */
type DateValue = Dayjs | Date | string | number | null | undefined;

/** Some texts end in "+0530", which not every phone reads. What is missing is no date, not today. */
export const readMoment = (date: DateValue): Dayjs =>
  dayjs(typeof date === 'string' ? date.replace(/(T.*[+-]\d\d)(\d\d)$/, '$1:$2') : (date ?? ''));

/** A date that is missing or unreadable has no text. */
function write(date: DateValue, formatOf: (moment: Dayjs) => string): string {
  const moment = readMoment(date);
  return moment.isValid() ? moment.format(formatOf(moment)) : '';
}

const isThisYear = (moment: Dayjs) => moment.isSame(dayjs(), 'year');

/** How the app writes a day: "9 Mar 2026". */
export const formatDay = (date: DateValue) => write(date, () => 'D MMM YYYY');

/** "9 Mar, 4:05 PM", with the year where it is another. The time stays on one line. */
export const formatMoment = (date: DateValue) =>
  write(date, moment => `D MMM${isThisYear(moment) ? '' : ' YYYY'}, h:mm[\u00a0]A`);

export const formatMonth = (date: DateValue) => write(date, () => 'MMM YYYY');

/** "3 hours ago". What has just happened lies ahead on a phone whose clock is behind: that is now. */
export function formatAgo(date: DateValue): string {
  const moment = readMoment(date);
  return moment.isValid() ? (moment.isAfter() ? dayjs() : moment).fromNow() : '';
}

/** "2026-03-09", for servers: by the phone's own day, as the UTC day is another one each morning. */
export const getDateString = (date: DateValue) => write(date, () => 'YYYY-MM-DD');

/** "3 Mar - 9 Mar 2026": what both ends have in common is said once. */
export function formatPeriod(first: DateValue, last: DateValue): string {
  const [from, to] = [first, last].map(readMoment);
  if (from.isSame(to, 'day')) return formatDay(to);
  const start = from.isSame(to, 'year') ? write(from, () => 'D MMM') : formatDay(from);
  return `${start} - ${formatDay(to)}`;
}
