import {useGQLQuery} from '@/runtime/graphql';
import {counted, readableNum} from '@/ui/format';
import {averageOf, cardsWith, getKeyValue, percent, sumOf} from '../figures';
import {GET_PF_INSIGHTS} from './requests';
import {type FunnelInsight} from './requests.types';

const variables = cardsWith('pf.insight_aggregate_view', 'purchase_funnel_recommendation', {
  sub_aggs: [sumOf('gmv_loss'), averageOf('ppv_loss_percentage')],
});

type Card = [header: string, title: (count: string, insight: FunnelInsight) => string];

/** The others are for the insights page only. */
const PF_INSIGHT_CARDS = new Map<string, Card>([
  [
    'add_to_cart_oos',
    [
      'Improve your Sales',
      count =>
        `${counted(count, 'item')} added to carts in the past 3 days ${count === '1' ? 'is' : 'are'} now out of stock.`,
    ],
  ],
  [
    'add_to_cart',
    [
      'Improve your Sales',
      count => `Customers added ${counted(count, 'listing')} to carts in the past 3 days.`,
    ],
  ],
  [
    'ppv_loss',
    [
      'Improve your clicks',
      (count, {buckets}) => {
        const drop = percent(getKeyValue(buckets, 'ppv_loss_percentage'));
        return `Clicks on your top ${counted(count, 'product')} dropped ${drop} last week.`;
      },
    ],
  ],
  [
    'reco_impressions',
    ['Improve your Views', count => `Boost visibility of ${counted(count, 'item')} in searches.`],
  ],
]);

/** Where buyers turned away before they bought. */
export function useFunnelInsights() {
  const [{data, loading, error}, {fetch}] = useGQLQuery(GET_PF_INSIGHTS, {variables});
  const cards = data?.pfInsights?.aggregations?.flatMap(({buckets}) => buckets ?? []) ?? [];
  const rows = cards.flatMap(insight => {
    const card = PF_INSIGHT_CARDS.get(insight.key);
    if (!card) return [];
    const [header, titleOf] = card;
    const title = titleOf(readableNum(insight.aggregation_count), insight);
    return {key: insight.key, header, title};
  });
  return {rows, loading, error, retry: fetch};
}
