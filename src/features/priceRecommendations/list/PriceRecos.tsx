import {useState} from 'react';
import {type AppliedFilter, getSelectedIds, useFilterPanel} from '@/kits/filters';
import {textMatch} from '@/kits/insightSearch';
import {priceRecoTargets, useRecoListTracker, type ValueTagConfig} from '@/kits/recommendations';
import {useChosen} from '@/runtime/util';
import {withCount} from '@/ui/format';
import {FoundPrices} from '../shared/FoundPrices';
import {
  ALL_VALUE_TAGS,
  getInsightSuperTypeFilter,
  getInsightTagFilter,
  InsightSuperType,
} from '../shared/insightFilters';
import {EmptyStrategy} from './EmptyStrategy';
import {ImpactBanner} from './ImpactBanner';
import {PriceRecoFilterSummary} from './PriceRecoFilterSummary';
import {type StrategyBucket} from './strategies';
import {useFilterReports} from './useFilterReports';
import {useInsightFilter} from './useInsightFilter';

const allTags = {id: ALL_VALUE_TAGS, label: 'All Tags'};

/** The value tags to choose from, each with the number of its recommendations. */
function optionsOf({key, count, valueTags = []}: StrategyBucket) {
  if (key !== InsightSuperType.VALUE_TAGS) return [];
  return [{...allTags, count}, ...valueTags.map(({key: id, ...tag}) => ({id, ...tag}))].map(
    ({id, label, count}) => ({id, label: withCount(label, count)}),
  );
}

const asSearchFilter = (filter: AppliedFilter) =>
  filter.selectionType === 'RANGE'
    ? []
    : [textMatch(filter.id, ...getSelectedIds(filter.subCategories).map(String))];

export interface PriceRecosProps {
  tag: string;
  strategies: StrategyBucket[];
  valueTagConfig?: ValueTagConfig;
  /** The strategy to begin with; the first one where the tab does not have it. */
  defaultModel?: string;
  showFullTitle: boolean;
  /** A recommended price was accepted. */
  onFeedback: () => void;
}

/** Recommended prices by strategy, value tag and filter. */
export function PriceRecos({tag, strategies, defaultModel, ...cards}: PriceRecosProps) {
  const track = useRecoListTracker();
  const [chosen, setStrategy] = useChosen(
    strategies.map(({key}) => key),
    defaultModel,
  );
  const [valueTag, setValueTag] = useState(allTags);
  const {appliedFilters, applyFilters, openPanel, panel} = useFilterPanel(...useInsightFilter(tag));

  const strategy = strategies.find(({key}) => key === chosen) ?? strategies[0];
  useFilterReports(strategy.key, valueTag.id, appliedFilters);

  return (
    <>
      <FoundPrices
        filters={[
          ...appliedFilters.flatMap(asSearchFilter),
          ...getInsightTagFilter(tag),
          ...getInsightSuperTypeFilter(strategy.key, valueTag.id),
        ]}
        cards={cards}
        ListEmptyComponent={
          <EmptyStrategy
            clearFilters={appliedFilters.length > 0 ? () => applyFilters([]) : undefined}
            showAll={
              strategy.key === InsightSuperType.ALL
                ? undefined
                : () => setStrategy(InsightSuperType.ALL)
            }
          />
        }
        pinned={
          <PriceRecoFilterSummary
            strategies={strategies.map(({key, label}) => ({
              id: key,
              label,
              selected: key === strategy.key,
            }))}
            valueTags={{buckets: optionsOf(strategy), selectedTag: valueTag}}
            isFiltered={appliedFilters.length > 0}
            onShowFilters={openPanel}
            onChange={({id}) => {
              if (id === strategy.key) return;
              setStrategy(id);
              track(
                priceRecoTargets.STRATEGY,
                'Pricing Strategy Tab',
                'Clicked on Pricing strategy tab',
                'CLICK',
                {'Price Strategy Tab': id},
              );
            }}
            onValueTagSelect={chosen => {
              setValueTag(chosen);
              track(
                priceRecoTargets.VALUE_TAG_FILTER,
                'Value tag filter',
                'Clicked on value filter',
                'CLICK',
                {'Value Tag Name': chosen.id, 'Value Tag Display Name': chosen.label},
              );
            }}
          />
        }
        belowPinned={<ImpactBanner key={strategy.key} strategy={strategy.key} />}
      />
      {panel}
    </>
  );
}
