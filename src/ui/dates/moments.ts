import dayjs, {type Dayjs} from 'dayjs';

/** A moment as servers write it. Some end in "+0530", which not every phone reads. */
export const readMoment = (text?: string | null): Dayjs =>
  dayjs((text ?? '').replace(/(T.*[+-]\d\d)(\d\d)$/, '$1:$2'));

/** "Mar 9, 4:05 PM", for what happened lately. No text for a date that is missing or unreadable. */
export function formatDate(text?: string | null): string {
  const moment = readMoment(text);
  return moment.isValid() ? moment.format('MMM D, h:mm A') : '';
}
