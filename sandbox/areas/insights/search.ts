import {categories} from '../../shop/categories';
import {verticalName} from '../catalogue/products';
import {type Insight, strategies} from './records';

interface Filter {
  filter_type: string;
  field_name: string;
  values?: string[];
}

interface Group {
  grouping_name?: string;
  field_name: string;
  child?: Group;
}

export interface Search {
  filter_by?: Filter[];
  group_by?: Group[];
  order_by?: {field_name: string}[];
}

const categoriesOf = ({listing}: Insight) =>
  categories.flatMap(({category, verticals}) =>
    verticals.includes(listing.product.vertical) ? category : [],
  );

const fields: Record<string, (insight: Insight) => string[]> = {
  tags: ({tags}) => tags,
  value_tags: insight => insight.valueTags,
  high_impact: ({isHighImpact}) => [String(isHighImpact)],
  insight_super_type: ({superType}) => [superType],
  insight_sub_type: ({superType}) => [superType],
  category: categoriesOf,
  vertical: ({listing}) => [listing.product.vertical],
  brand: ({listing}) => [listing.product.brand],
  title: ({listing}) => [listing.product.title],
  sku_id: ({listing}) => [listing.skuId],
};

const includes = (text: string, part: string) => text.toLowerCase().includes(part.toLowerCase());

export const matches = (insight: Insight, filters: Filter[] = []) =>
  filters.every(({filter_type, field_name, values}) => {
    const found = fields[field_name]?.(insight);
    if (!found || !values) return true;
    return filter_type === 'PARTIAL_TEXT_MATCH'
      ? found.some(text => values.some(part => includes(text, part)))
      : found.some(value => values.includes(value));
  });

const labels: Partial<Record<string, string>> = {
  ...strategies,
  TOP_PERFORMING: 'Top Performing',
  NEW_PRODUCT: 'New',
  SLOW_MOVING: 'Slow Selling',
  NON_MOVING: 'Non-Selling',
};

interface Bucket {
  key: string;
  label: string;
  aggregation_count: string;
  sub_aggregation_name?: string;
  buckets?: Bucket[];
}

/** How many there are with each value, the most frequent first. */
export function bucketsOf({field_name, child}: Group, insights: Insight[]): Bucket[] {
  const groups = new Map<string, Insight[]>();
  for (const insight of insights) {
    for (const key of fields[field_name]?.(insight) ?? []) {
      groups.set(key, [...(groups.get(key) ?? []), insight]);
    }
  }
  return [...groups]
    .sort(([, one], [, other]) => other.length - one.length)
    .map(([key, members]) => ({
      key,
      label: labels[key] ?? (field_name === 'vertical' ? verticalName(key) : key),
      aggregation_count: String(members.length),
      ...(child && {
        sub_aggregation_name: child.grouping_name,
        buckets: bucketsOf(child, members),
      }),
    }));
}
