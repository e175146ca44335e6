import {type ReactNode} from 'react';
import {capitalize, portalImage, readableNum, rupees} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {useGetWidgetData} from '../../../frame/useGetWidgetData';
import {byKind, getKeyValue, noPage, percent} from '../figures';
import {GET_CS_INSIGHTS} from './requests';
import {type VerticalInsight} from './requests.types';
import {useFeaturedVertical} from './useFeaturedVertical';

const figure = (group_type: 'avg' | 'sum') => (name: string) => ({
  grouping_name: name,
  field_name: name,
  group_type,
});

const variables = {
  viewId: 'cs.insight_aggregate_view',
  searchFilters: {
    group_by: [
      {
        ...byKind,
        child: {
          grouping_name: 'vertical-based',
          field_name: 'vertical',
          sort_order: 'decreasing',
          sub_aggs: [
            ...['min_asp', 'max_asp', 'new_customer_contribution', 'new_customers'].map(
              figure('avg'),
            ),
            ...['past_total_customers', 'current_total_customers'].map(figure('sum')),
            ...['c_current_total_customers', 'c_past_total_customers'].map(figure('avg')),
          ],
        },
      },
    ],
  },
  pagination: noPage,
  insightType: 'customer_segment_recommendation',
  documentName: 'customer_segment_recommendation',
};

const Tick = ({falls = false}: {falls?: boolean}) => (
  <ImageIcon
    source={{uri: portalImage(`${falls ? 'down' : 'up'}-tick.svg`)}}
    width={13}
    height={13}
  />
);

/** What new buyers pay for the featured products. */
function PriceRange({of: {vertical_key, buckets}}: {of: VerticalInsight}) {
  const [min, max, buyers, share] = [
    'min_asp',
    'max_asp',
    'new_customers',
    'new_customer_contribution',
  ].map(name => getKeyValue(buckets, name));
  const vertical = capitalize(vertical_key ?? '');
  return (
    <>
      {`"${vertical}" ${rupees(min)} - ${rupees(max)} gained ${readableNum(buyers)} customers (${percent(share)} `}
      <Tick />) last month
    </>
  );
}

/** How fast the shop gains buyers, beside its competitors. */
function Growth({figures}: {figures: readonly VerticalInsight[] | null}) {
  const own = getKeyValue(figures, 'seller_growth');
  return (
    <>
      {`Competitors' customers (${percent(getKeyValue(figures, 'competitor_growth'))}`}
      <Tick />
      {`), yours (${percent(Math.abs(own))}`}
      <Tick falls={own < 0} />) past 2 months
    </>
  );
}

interface CustomerRow {
  key: string;
  header: string;
  title: ReactNode;
}

/** Who buys from the shop, and at which prices; and the vertical that this is told of. */
export function useCustomerInsights() {
  const [{widgetParsedData, loading, error}, {retry}] = useGetWidgetData({
    query: GET_CS_INSIGHTS,
    params: variables,
    parser: ({csInsights}) => csInsights?.aggregations?.flatMap(({buckets}) => buckets ?? []),
  });
  const found = widgetParsedData ?? [];
  const verticals = found.find(({key}) => key === 'asp')?.buckets ?? [];
  const featured = useFeaturedVertical(verticals.flatMap(({vertical_key}) => vertical_key ?? []));
  const range = verticals.find(({vertical_key}) => vertical_key === featured);

  const rows = found.flatMap(({key, buckets}): CustomerRow | [] => {
    switch (key) {
      case 'asp':
        return {
          key,
          header: 'Price range that gets maximum new customers',
          title: featured && range?.buckets?.length ? <PriceRange of={range} /> : '',
        };
      case 'customer_growth':
        return {key, header: 'Improve your total customers', title: <Growth figures={buckets} />};
      default:
        return [];
    }
  });
  return {rows, loading, error, retry, featured};
}
