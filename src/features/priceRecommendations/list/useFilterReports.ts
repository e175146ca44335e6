import {useEffect, useEffectEvent} from 'react';
import {type AppliedFilter} from '@/kits/filters';
import {
  priceRecoTargets,
  usePriceRecoTrackingContext,
  useRecoListTracker,
} from '@/kits/recommendations';
import {InsightSuperType} from '../shared/insightFilters';

/** Every event of the tab tells by what the seller had filtered it. */
export function useFilterReports(
  strategy: string,
  valueTag: string,
  appliedFilters: AppliedFilter[],
) {
  const meta = usePriceRecoTrackingContext();
  const track = useRecoListTracker();

  const filters = appliedFilters.map(({id, name, subCategories}) => ({
    filterKey: id,
    filterName: name,
    filterInfo: subCategories as unknown,
  }));
  if (strategy === InsightSuperType.VALUE_TAGS) {
    const filterName = 'Value Tag Filter';
    filters.push({filterKey: 'value-tag-filter', filterName, filterInfo: valueTag});
  }
  const note = useEffectEvent(() =>
    meta.set({
      'Product Strategy Tab': strategy,
      Filters: filters.length > 0 ? filters : undefined,
    }),
  );
  useEffect(() => note(), [strategy, valueTag, appliedFilters]);

  const reportApplied = useEffectEvent(() =>
    track(priceRecoTargets.FILTER, 'Price Reco List Filter', 'Apply Filters Button', 'CLICK', {
      'Applied Filters': Object.fromEntries(
        appliedFilters.map(({id, subCategories}) => [id, subCategories]),
      ),
    }),
  );
  useEffect(() => reportApplied(), [appliedFilters]);
}
