import {GET_INSIGHTS, insightFilters} from '@/kits/insightSearch';
import {useGQLQuery} from '@/runtime/graphql';
import {withCount} from '@/ui/format';
import {numbered, type TileData} from './tileData';

/** The most frequent tags of the price recommendations, each with how many there are. */
export function usePricingInsights(): TileData {
  const [{data, loading}] = useGQLQuery(GET_INSIGHTS, {variables: insightFilters});
  const buckets = data?.valueTagsCount?.aggregations?.[0]?.buckets ?? [];
  const labels = data?.metrics_fetchPriceRecoConfig?.valueTagsMeta?.valueTagsDisplayInfo;
  const names = new Map(labels?.map(({tagKey, displayName}) => [tagKey, displayName]));
  const tags = buckets.map(({key, aggregation_count}) =>
    withCount(names.get(key) ?? key, aggregation_count),
  );
  return {loading, figures: labels && tags.length ? numbered('tag', tags, 4) : null};
}
