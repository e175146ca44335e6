import {counted, readableNum} from '@/ui/format';
import {useGetWidgetData} from '../../../frame/useGetWidgetData';
import {byKind, getKeyValue, noPage, percent} from '../figures';
import {GET_PF_INSIGHTS} from './requests';
import {type FunnelInsight} from './requests.types';

const variables = {
  viewId: 'pf.insight_aggregate_view',
  searchFilters: {
    group_by: [
      {
        ...byKind,
        sub_aggs: [
          {grouping_name: 'gmv_loss', field_name: 'gmv_loss', group_type: 'sum'},
          {
            grouping_name: 'ppv_loss_percentage',
            field_name: 'ppv_loss_percentage',
            group_type: 'avg',
          },
        ],
      },
    ],
  },
  pagination: noPage,
  insightType: 'purchase_funnel_recommendation',
  documentName: 'purchase_funnel_recommendation',
};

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
  const [{widgetParsedData, loading, error}, {retry}] = useGetWidgetData({
    query: GET_PF_INSIGHTS,
    params: variables,
    parser: ({pfInsights}) => pfInsights?.aggregations?.flatMap(({buckets}) => buckets ?? []),
  });
  const found = widgetParsedData ?? [];
  const rows = found.flatMap(insight => {
    const card = PF_INSIGHT_CARDS.get(insight.key);
    if (!card) return [];
    const [header, titleOf] = card;
    return {
      key: insight.key,
      header,
      title: titleOf(readableNum(insight.aggregation_count), insight),
    };
  });
  return {rows, loading, error, retry};
}
