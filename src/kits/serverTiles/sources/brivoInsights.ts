import {useEffect} from 'react';
import {type MazzorDerivedMetric, type MazzorSearchArgs} from '@/runtime/graphql/inputs.types';
import {useGQLQuery} from '@/runtime/graphql';
import {GET_TOTALS} from '../requests';
import {type WeekTotal} from '../requests.types';
import {figureText, type TileData} from './tileData';
import {useLastDay, weeksUntil} from './weeks';

const sum = (name: string) => ({
  metric_name: name,
  metric_field: name,
  metric_type: 'longSum',
});

type Search = Omit<MazzorSearchArgs, 'filters'>;

/** A search for the sums of one view, without the days that they are of. */
const totalsOf = (
  view_name: string,
  metrics: string[],
  derived_metrics: MazzorDerivedMetric[] = [],
): Search => ({
  view_name,
  metrics: metrics.map(sum),
  derived_metrics,
  sort: [],
  aggregate_by: 'ALL',
  interval: 'DAILY',
  pagination: {page_number: 0, page_size: 0},
  pivot: ['seller_id'],
});

const sales = totalsOf('sell_more_aggregated_view', ['gross_units', 'gross_amount']);

const conversion = {
  metric_name: 'cvr',
  operator: 'MULTIPLY',
  derived_metrics: [
    {
      metric_name: 'ratio',
      operator: 'DIVIDE',
      derived_metrics: [{metric_field: 'sales'}, {metric_field: 'ppv'}],
    },
    {value: 100},
  ],
};

const impressions = totalsOf(
  'conversion_based_aggregated_view',
  ['sales', 'ppv', 'impression'],
  [conversion],
);

function totalOf(week: WeekTotal | null | undefined) {
  const [total] = week?.data ?? [];
  return total && ('impression' in total ? total.impression : total.gross_amount);
}

/** One total of this week and of the week before, by the names of their placeholders. */
function useBothWeeks(
  search: Search,
  names: {current: string; prev: string; icon: string},
): TileData {
  const {lastDay, loading: waitsForDay} = useLastDay();
  const [{data, error}, {fetch}] = useGQLQuery(GET_TOTALS, {lazy: true});

  useEffect(() => {
    if (!lastDay) return;
    const weeks = weeksUntil(lastDay);
    const during = (days: {range_from: string; range_to: string}) => ({
      ...search,
      filters: {field_name: 'date', filter_type: 'RANGE_MATCH', ...days},
    });
    void fetch({current: during(weeks.current), prev: during(weeks.prev)});
  }, [lastDay, search, fetch]);

  const loading = waitsForDay || (!!lastDay && !data && !error);
  const current = totalOf(data?.current);
  const prev = totalOf(data?.prev);
  if (current == null || prev == null) return {loading, figures: null};
  return {
    loading,
    figures: {
      [names.current]: figureText(current),
      [names.prev]: figureText(prev),
      [names.icon]: Number(prev) >= Number(current) ? 'chevronDown' : 'chevronUp',
    },
  };
}

export const useBrivoInsightsSales = () =>
  useBothWeeks(sales, {
    current: 'currentSales',
    prev: 'prevSales',
    icon: 'varIconSales',
  });

export const useBrivoInsightsImpressions = () =>
  useBothWeeks(impressions, {
    current: 'currentImpression',
    prev: 'prevImpressions',
    icon: 'varIconImpression',
  });
