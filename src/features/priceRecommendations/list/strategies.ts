import {textMatch} from '@/kits/insightSearch';
import {type ReplyOf} from '@/runtime/graphql';
import {getInsightTagFilter, InsightSuperType, InsightTag} from '../shared/insightFilters';
import {type GET_INSIGHT_BUCKETS} from './requests';

const AVAILABLE_STRATEGIES = [
  'ALL_MARKETS',
  'competitive_pricing',
  'win_buy_now',
  'increase_conversions',
  'best_price_similar_products',
  'inventory_liquidation',
  'cart_and_wishlist_products',
  'ulzo_ru_price_reco',
  'pricing_indemand',
  'zorbel_recommendation',
  'kinnabo_budget',
  'low_po_price_reco',
];

/** Counted here by product tag, so "all" names every one of them. */
const everyTag = textMatch(
  'tags',
  ...['NEW_PRODUCT', 'TOP_PERFORMING', 'SLOW_MOVING', 'NON_MOVING', 'MOVING'],
);

/** What `GET_INSIGHT_BUCKETS` is asked with for a tab. */
export const getProductView = (tag: string) => ({
  viewId: 'pr.insight_homepage_view',
  searchFilters: {
    filter_by: tag === InsightTag.ALL ? [everyTag] : getInsightTagFilter(tag),
    group_by: [
      {
        grouping_name: 'tags-based',
        field_name: 'tags',
        sort_order: 'decreasing',
        child: {
          grouping_name: 'model-based',
          field_name: 'insight_super_type',
          sort_order: 'decreasing',
        },
      },
      {grouping_name: 'value-tag-based', field_name: 'value_tags', sort_order: 'decreasing'},
    ],
    order_by: [],
  },
});

interface Bucket {
  key: string;
  label: string;
  count: number;
}

/** A way to find better prices. */
export interface StrategyBucket extends Pick<Bucket, 'key' | 'label'> {
  count?: number;
  /** The badges that its prices would win. */
  valueTags?: Bucket[];
}

const winning = {key: InsightSuperType.VALUE_TAGS, label: 'Get Value Tags'};
const all = {key: InsightSuperType.ALL, label: 'All Pricing Strategies'};

/** What nearly every tab begins with. Nobody waits for the rest to see the first prices. */
export const firstStrategies: StrategyBucket[] = [winning, all];

const total = (buckets: Bucket[]) => buckets.reduce((sum, {count}) => sum + count, 0);

/** Adds up what was counted in several groups, in the order in which it first appears. */
function merge(buckets: {key: string; label?: string | null; aggregation_count: string}[]) {
  const merged = new Map<string, Bucket>();
  for (const {key, label, aggregation_count} of buckets) {
    const before = merged.get(key) ?? {key, label: label ?? key, count: 0};
    merged.set(key, {...before, count: before.count + Number(aggregation_count)});
  }
  return [...merged.values()];
}

/** The strategies of a tab in the order of their chips; "all" is always among them. */
export function getStrategies(reply: ReplyOf<typeof GET_INSIGHT_BUCKETS>): StrategyBucket[] {
  const bucketsOf = (name: string) =>
    (reply.metrics_insightSearch?.aggregations ?? [])
      .filter(({aggregation_name}) => aggregation_name === name)
      .flatMap(({buckets}) => buckets ?? []);
  const names = new Map(
    reply.metrics_fetchPriceRecoConfig?.valueTagsMeta?.valueTagsDisplayInfo?.map(
      ({tagKey, displayName}) => [tagKey, displayName],
    ),
  );

  const strategies = merge(bucketsOf('tags-based').flatMap(({buckets}) => buckets ?? [])).filter(
    ({key}) => AVAILABLE_STRATEGIES.includes(key),
  );
  const valueTags = merge(bucketsOf('value-tag-based'))
    .filter(({key}) => names.has(key))
    .map(tag => ({...tag, label: names.get(tag.key) ?? ''}));
  const won = total(valueTags);
  return [
    ...(won > 0 ? [{...winning, count: won, valueTags}] : []),
    {...all, count: total(strategies)},
    ...strategies,
  ];
}
