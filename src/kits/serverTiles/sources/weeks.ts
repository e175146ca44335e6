import {useGQLQuery} from '@/runtime/graphql';
import {GET_LAST_TIME} from '../requests';

/** Up to when a view of the metrics service has figures. */
function useLastTime(view_name: string) {
  const [{data, loading}] = useGQLQuery(GET_LAST_TIME, {
    variables: {args: {view_name, interval: 'DAILY'}},
  });
  return {time: data?.metrics_mazzorMinMaxDates?.time_max, loading};
}

/** The last day that sales and impressions both have figures for. */
export function useLastDay() {
  const sales = useLastTime('sell_more_min_max_date_view');
  const impressions = useLastTime('conversion_based_min_max_date_view');
  return {
    loading: sales.loading || impressions.loading,
    lastDay: sales.time && impressions.time && earlierDay(sales.time, impressions.time),
  };
}

/** The day as its text has it: the phone's time zone moves none. */
export function earlierDay(one: string, other: string): string | undefined {
  const earlier = Date.parse(one) <= Date.parse(other) ? one : other;
  return /^\d{4}-\d\d-\d\d/.exec(earlier)?.[0];
}

const DAY = 86_400_000;

/** The seven days that end with the given one, and the seven before them. */
export function weeksUntil(lastDay: string) {
  const before = (days: number) =>
    new Date(Date.parse(lastDay) - days * DAY).toISOString().slice(0, 10);
  return {
    current: {range_from: before(6), range_to: lastDay},
    prev: {range_from: before(13), range_to: before(7)},
  };
}
