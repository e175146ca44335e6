import {type Dayjs} from 'dayjs';
import {formatMonth, formatPeriod, getDateString} from '@/ui/format';

/** A period of the previous payments. */
export interface DurationOption {
  id: string;
  label: string;
  /** "YYYY-MM-DD"; missing until the seller has picked them. */
  startDate?: string;
  endDate?: string;
}

export interface Period {
  startDate: Date;
  endDate: Date;
}

const MONTHS_BACK = [1, 2, 3, 4, 5];

export const CURRENT_MONTH = 'CURRENT_MONTH';
export const CUSTOM = 'CUSTOM';

/**
 * A period that the seller has picked stands in the place of the current month. That one has its dates, too:
 * the server's month may be another one than that of the phone, which names it.
 */
export function getPaymentDurationFilters(today: Dayjs, period?: Period): DurationOption[] {
  const {startDate, endDate} = period ?? {startDate: today.startOf('month'), endDate: today};
  return [
    {
      id: CURRENT_MONTH,
      label: formatPeriod(startDate, endDate),
      startDate: getDateString(startDate),
      endDate: getDateString(endDate),
    },
    ...MONTHS_BACK.map(count => {
      const month = today.subtract(count, 'month');
      return {
        id: `LAST_${count}_MONTH`,
        label: formatMonth(month),
        startDate: getDateString(month.startOf('month')),
        endDate: getDateString(month.endOf('month')),
      };
    }),
    {id: CUSTOM, label: 'Custom Date Range'},
  ];
}
