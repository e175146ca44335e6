import {type DaySales} from './requests.types';

export type Metric = 'gross_amount' | 'gross_units';

export interface Change {
  direction: 'INCREASE' | 'DECREASE';
  percentage: number;
}

/** Not a number when a day lacks its figure. */
const sumOf = (days: readonly DaySales[], metric: Metric) =>
  days.reduce((sum, day) => sum + (day[metric] ?? NaN), 0);

/** The latest week of a metric beside the one before. The list has 13 days: the seventh is in both. */
export function compareWeeks(days: readonly DaySales[], metric: Metric) {
  const latest = days.slice(6);
  const total = sumOf(latest, metric);
  return {latest, total, change: changeOf(sumOf(days.slice(0, 7), metric), total)};
}

/** Nothing where there is nothing to compare with. */
function changeOf(earlier: number, later: number): Change | undefined {
  if (!earlier || Number.isNaN(later)) return undefined;
  return {
    direction: later < earlier ? 'DECREASE' : 'INCREASE',
    percentage: Math.round((Math.abs(earlier - later) / earlier) * 100),
  };
}
