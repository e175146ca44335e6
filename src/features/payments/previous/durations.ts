import dayjs from 'dayjs';
import {formatMonth, formatPeriod, getDateString} from '@/ui/format';

/** A period of the previous payments. */
export interface DurationOption {
  id: string;
  label: string;
  /** "YYYY-MM-DD"; without them the server takes the current month. */
  startDate?: string;
  endDate?: string;
}

interface Period {
  startDate: Date;
  endDate: Date;
}

const MONTHS_BACK = [1, 2, 3, 4, 5];

export const CUSTOM = 'CUSTOM';

/** A period that the seller has picked stands in the place of the current month. */
export function getPaymentDurationFilters(period?: Period): DurationOption[] {
  const today = dayjs();
  const [start, end] = period
    ? [dayjs(period.startDate), dayjs(period.endDate)]
    : [today.startOf('month'), today];
  return [
    {
      id: 'CURRENT_MONTH',
      label: formatPeriod(start, end),
      ...(period && {startDate: getDateString(start), endDate: getDateString(end)}),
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
