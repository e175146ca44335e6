import {type ReactNode} from 'react';
import {useGQLQuery} from '@/runtime/graphql';
import {capitalize, portalImage, readableNum, rupees} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {averageOf, cardsWith, getKeyValue, percent, sumOf} from '../figures';
import {GET_CS_INSIGHTS} from './requests';
import {type VerticalInsight} from './requests.types';
import {useFeaturedVertical} from './useFeaturedVertical';

const variables = cardsWith('cs.insight_aggregate_view', 'customer_segment_recommendation', {
  child: {
    grouping_name: 'vertical-based',
    field_name: 'vertical',
    sort_order: 'decreasing',
    sub_aggs: [
      ...['min_asp', 'max_asp', 'new_customer_contribution', 'new_customers'].map(averageOf),
      ...['past_total_customers', 'current_total_customers'].map(sumOf),
      ...['c_current_total_customers', 'c_past_total_customers'].map(averageOf),
    ],
  },
});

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
  return (
    <>
      {`"${capitalize(vertical_key)}" ${rupees(min)} - ${rupees(max)} gained ${readableNum(buyers)} customers (${percent(share)} `}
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
  const [{data, loading, error}, {fetch}] = useGQLQuery(GET_CS_INSIGHTS, {variables});
  const cards = data?.csInsights?.aggregations?.flatMap(({buckets}) => buckets ?? []) ?? [];
  const verticals = cards.find(({key}) => key === 'asp')?.buckets ?? [];
  const featured = useFeaturedVertical(
    verticals.map(({vertical_key}) => vertical_key).filter(Boolean),
  );
  const range = verticals.find(({vertical_key}) => vertical_key === featured);

  const rows = cards.flatMap(({key, buckets}): CustomerRow | [] => {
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
  return {rows, loading, error, retry: fetch, featured};
}
