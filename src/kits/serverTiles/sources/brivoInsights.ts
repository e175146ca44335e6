import {gql, type TypedDocumentNode} from '@apollo/client';
import {useEffect} from 'react';
import {formatIndianShortNumber} from '@/ui/format';
import {useGQLQuery} from '@/runtime/graphql';
import {type TileData} from './tileData';
import {useLastDay, weeksUntil} from './weeks';

type Total = number | string | null;

type SearchReply = {data: {total?: Total}[] | null} | null;

/** Asks one view of the metrics service for one total, of two weeks at once. */
const searchOf = (
  view: string,
  total: string,
): TypedDocumentNode<
  {current: SearchReply; prev: SearchReply},
  {current: object; prev: object}
> => gql`
  query MazzorMetricsSearch($current: MazzorSearchArgs, $prev: MazzorSearchArgs) {
    current: metrics_mazzorSearch(mazzor_payload: $current) {
      data { ... on ${view} { total: ${total} } }
    }
    prev: metrics_mazzorSearch(mazzor_payload: $prev) {
      data { ... on ${view} { total: ${total} } }
    }
  }
`;

const GET_GROSS_SALES = searchOf('SellMoreAggregatedView', 'gross_amount');
const GET_IMPRESSIONS = searchOf('ConversionBasedAggregatedView', 'impression');

const sum = (name: string) => ({
  metric_name: name,
  metric_field: name,
  metric_type: 'longSum',
});

/** A search for the sums of one view, without the days that they are of. */
const totalsOf = (view_name: string, metrics: string[], derived_metrics: object[] = []) => ({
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

/** One total of this week and of the week before, by the names of their placeholders. */
function useBothWeeks(
  query: typeof GET_GROSS_SALES,
  search: object,
  names: {current: string; prev: string; icon: string},
): TileData {
  const {lastDay, loading: waitsForDay} = useLastDay();
  const [{data, error}, {fetch}] = useGQLQuery(query, {lazy: true});

  useEffect(() => {
    if (!lastDay) return;
    const weeks = weeksUntil(lastDay);
    const during = (days: object) => ({
      ...search,
      filters: {field_name: 'date', filter_type: 'RANGE_MATCH', ...days},
    });
    void fetch({current: during(weeks.current), prev: during(weeks.prev)});
  }, [lastDay, search, fetch]);

  const loading = waitsForDay || (!!lastDay && !data && !error);
  const current = data?.current?.data?.[0]?.total ?? undefined;
  const prev = data?.prev?.data?.[0]?.total ?? undefined;
  if (current === undefined || prev === undefined) return {loading, figures: null};
  return {
    loading,
    figures: {
      [names.current]: formatIndianShortNumber(current),
      [names.prev]: formatIndianShortNumber(prev),
      [names.icon]: Number(prev) >= Number(current) ? 'chevronDown' : 'chevronUp',
    },
  };
}

export const useBrivoInsightsSales = () =>
  useBothWeeks(GET_GROSS_SALES, sales, {
    current: 'currentSales',
    prev: 'prevSales',
    icon: 'varIconSales',
  });

export const useBrivoInsightsImpressions = () =>
  useBothWeeks(GET_IMPRESSIONS, impressions, {
    current: 'currentImpression',
    prev: 'prevImpressions',
    icon: 'varIconImpression',
  });
