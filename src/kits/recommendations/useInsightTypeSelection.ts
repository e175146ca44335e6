import {useState} from 'react';
import {useDCSConfig} from '@/runtime/remote';
import {useInsightsCountQuery} from './insightCounts';
import {type InsightType} from './insightKind';
import {type InsightTypeCount} from './requests.types';

const ALLOWED_INSIGHTS: InsightType[] = [
  'price_recommendation',
  'inventory_recommendation',
  'pla_recommendation',
  'surelane_recommendation',
];

/**
 * The kinds of recommendations for a cohort as chips, each with its count. The chosen one stands in
 * front; once they are there, kinds neither come nor go.
 */
export function useInsightTypeSelection(tag: string, preselected?: string) {
  const {enableReverseAPIChanges: hidesPrices} = useDCSConfig();
  const [query, {fetch}] = useInsightsCountQuery(tag);
  const [kinds, setKinds] = useState<InsightTypeCount[]>([]);

  const allowed = ALLOWED_INSIGHTS.filter(
    type => !(hidesPrices && type === 'price_recommendation'),
  );
  // Nobody waits for the counts to see the first recommendations, which stay in front when these come.
  const expected = allowed.find(type => type === preselected) ?? allowed[0];
  const counts = query.data?.metrics_insightCount ?? [];
  if (kinds.length === 0 && counts.length > 0) {
    const offered = counts.filter(({insight_type}) => allowed.some(type => type === insight_type));
    const first = offered.findIndex(({insight_type}) => insight_type === expected);
    if (offered.length > 0) setKinds(inFront(offered, Math.max(first, 0)));
  }

  return {
    query: {...query, fetch},
    selectedType:
      (kinds.at(0)?.insight_type as InsightType | undefined) ?? (query.data ? undefined : expected),
    /** As `FilterChips` takes them. */
    chips: {
      items: kinds.map(({insight_type, insight_label: label}, index) => ({
        label,
        selected: index === 0,
        data: {count: counts.find(entry => entry.insight_type === insight_type)?.count},
      })),
    },
    select: (index: number) => setKinds(inFront(kinds, index)),
  };
}

const inFront = <Item>(items: Item[], index: number) => [
  items[index],
  ...items.filter((_, other) => other !== index),
];
