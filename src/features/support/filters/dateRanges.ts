/*
 * One table of fixed ranges yields both the choices in the panel and the days they stand for. A
 * choice keeps only its id until daysOf turns it into dates, so the same choice gives other days
 * once today has moved on.
 */
import {type Dayjs, type ManipulateType} from 'dayjs';
import {type FilterSubCategory} from '@/kits/filters';
import {getDateString} from '@/ui/format';

interface DateRange {
  id: string;
  name: string;
  /** How far it reaches back from today; missing: it has no beginning. */
  back?: [count: number, unit: ManipulateType];
}

const dateRanges: readonly DateRange[] = [
  {id: 'LAST_DAY', name: 'Last Day', back: [1, 'day']},
  {id: 'LAST_7_DAY', name: 'Last 7 Days', back: [7, 'day']},
  {id: 'LAST_MONTH', name: 'Last Month', back: [1, 'month']},
  {id: 'TILL_DATE', name: 'Till Date'},
];

export const dateChoices: FilterSubCategory[] = [
  ...dateRanges.map(({id, name}) => ({id, name, type: 'DEFINED_DATE_RANGE' as const})),
  {id: 'CUSTOM_RANGE', name: 'Custom date range', type: 'DATE_RANGE' as const},
].map((choice, index) => ({...choice, index}));

/** The days of a choice. */
export function daysOf(
  {id, data}: FilterSubCategory,
  today: Dayjs,
): {startDate?: string; endDate?: string} {
  // Whatever is not in the table, such as CUSTOM_RANGE, brings its own days in data.
  const range = dateRanges.find(known => known.id === id);
  if (!range) return {startDate: data?.startDate, endDate: data?.endDate};
  if (!range.back) return {};
  return {
    startDate: getDateString(today.subtract(...range.back)),
    endDate: getDateString(today),
  };
}
