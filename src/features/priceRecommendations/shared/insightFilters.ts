import {textMatch} from '@/kits/insightSearch';
import {inCohort} from '@/kits/recommendations';

/** Of the tabs: these two stand beside the product tags that the server names. */
export const InsightTag = {HIGH_IMPACT: 'HIGH_IMPACT', ALL: 'ALL'} as const;

/** Of the pricing strategies: these two stand beside those that the server names. */
export const InsightSuperType = {ALL: 'ALL', VALUE_TAGS: 'value_tags'} as const;

/** The choice of no single value tag. */
export const ALL_VALUE_TAGS = 'all';

const VALUE_TAGS_WHITELISTING = [
  'hot_deal',
  'hot_deal_bau',
  'hot_deal_adhoc',
  'top_deal_event',
  'vantilo_deal',
  'vantilo_deal_bau',
  'saver_deal_event',
  'lowest_price_year',
  'lowest_price_since_launch',
  'lowest_price_year_bau',
  'lowest_price_year_adhoc',
  'lowest_price_year_event',
  'lowest_price_since_launch_bau',
  'lowest_price_since_launch_adhoc',
  'lowest_price_since_launch_event',
  'spl_adhoc',
  'lowest_price_7_days_bau',
  'lowest_price_7_days_adhoc',
  'lowest_price_7_days_event',
  'lowest_price_30_days_bau_bau',
  'lowest_price_30_days_bau_adhoc',
  'lowest_price_30_days_bau_event',
];

export const getInsightTagFilter = (tag: string) =>
  tag === InsightTag.HIGH_IMPACT ? [textMatch('high_impact', 'true')] : inCohort(tag);

export function getInsightSuperTypeFilter(strategy: string, valueTag = ALL_VALUE_TAGS) {
  if (strategy === InsightSuperType.ALL) return [];
  if (strategy !== InsightSuperType.VALUE_TAGS) return [textMatch('insight_super_type', strategy)];
  const tags = valueTag === ALL_VALUE_TAGS ? VALUE_TAGS_WHITELISTING : [valueTag];
  return [textMatch('value_tags', ...tags)];
}
