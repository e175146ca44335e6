import dayjs from 'dayjs';
import {getDateString} from '../format/dates';
import {OvColors} from '../theme/colours';

export interface DayMark {
  color: string;
  textColor: string;
  startingDay?: boolean;
  endingDay?: boolean;
}

const mark: DayMark = {color: OvColors.Blue, textColor: OvColors.White};

export const markStart = (day: string) => ({[day]: {...mark, startingDay: true}});

/** The marks of every day from `first` to `last`; a period of one day has neither start nor end. */
export function markPeriod(first: string, last: string): Record<string, DayMark> {
  if (first === last) return {[first]: mark};
  const length = dayjs(last).diff(first, 'day');
  const days = Array.from({length: length + 1}, (_, index) =>
    getDateString(dayjs(first).add(index, 'day')),
  );
  return {
    ...Object.fromEntries(days.map(day => [day, mark])),
    ...markStart(first),
    [last]: {...mark, endingDay: true},
  };
}
