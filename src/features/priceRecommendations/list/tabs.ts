import {type ReplyOf} from '@/runtime/graphql';
import {InsightTag} from '../shared/insightFilters';
import {type GET_INSIGHT_TAGS} from './requests';

const AVAILABLE_TAGS = ['NEW_PRODUCT', 'TOP_PERFORMING', 'SLOW_MOVING'];

/** What `GET_INSIGHT_TAGS` is always asked with. */
export const tagsView = {
  viewId: 'pr.insight_homepage_view',
  searchFilters: {
    filter_by: [],
    group_by: [
      {grouping_name: 'tags-based', field_name: 'tags', sort_order: 'increasing'},
      {grouping_name: 'impact-based', field_name: 'high_impact', sort_order: 'decreasing'},
    ],
    order_by: [],
  },
};

const highImpact = {key: InsightTag.HIGH_IMPACT, title: 'High Impact'};
const all = {key: InsightTag.ALL, title: 'All Products'};

/** What nearly every seller has. Nobody waits for the rest to see the first prices. */
export const firstTabs: {key: string; title: string}[] = [highImpact, all];

/** The groups of products that have recommended prices. The answers come in the order of the questions. */
export function formatTagsData({metrics_insightSearch}: ReplyOf<typeof GET_INSIGHT_TAGS>) {
  const [tags, impact] = metrics_insightSearch?.aggregations ?? [];
  const isHigh = impact?.buckets?.some(
    ({key, aggregation_count}) => key === 'true' && Number(aggregation_count) > 0,
  );
  return [
    ...(isHigh ? [highImpact] : []),
    all,
    ...(tags?.buckets ?? [])
      .filter(({key}) => AVAILABLE_TAGS.includes(key))
      .map(({key, label}) => ({key, title: label ?? key})),
  ];
}
