import {useState} from 'react';
import {type AppliedFilter, getSelectedIds, useFilterPanel} from '@/kits/filters';
import {textMatch} from '@/kits/insightSearch';
import {priceRecoTargets, RecosLoading, useRecoListTracker} from '@/kits/recommendations';
import {useGQLQuery} from '@/runtime/graphql';
import {renewAll} from '@/runtime/renewal';
import {useLastKnown} from '@/runtime/storage';
import {useChosen} from '@/runtime/util';
import {RefreshFailure} from '@/ui/display';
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
import {GET_INSIGHT_BUCKETS} from './requests';
import {firstStrategies, getProductView, getStrategies, type StrategyBucket} from './strategies';
import {useFilterReports} from './useFilterReports';
import {useInsightFilter} from './useInsightFilter';

const allTags = {id: ALL_VALUE_TAGS, label: 'All Tags'};

/** The value tags to choose from, each with the number of its recommendations. */
function optionsOf(strategy?: StrategyBucket) {
  if (strategy?.key !== InsightSuperType.VALUE_TAGS) return [];
  const {count, valueTags = []} = strategy;
  return [{...allTags, count}, ...valueTags.map(({key: id, ...tag}) => ({id, ...tag}))].map(
    ({id, label, count}) => ({id, label: withCount(label, count)}),
  );
}

const asSearchFilter = (filter: AppliedFilter) =>
  filter.selectionType === 'RANGE'
    ? []
    : [textMatch(filter.id, ...getSelectedIds(filter.subCategories).map(String))];

interface PriceRecoListTabProps {
  /** For which products. */
  tag: string;
  /** The groups of products could not be had anew. */
  hasOldGroups: boolean;
  /** The strategy to begin with; the first one where the tab does not have it. */
  defaultModel?: string;
  showFullTitle: boolean;
  /** A recommended price was accepted. */
  onFeedback: () => void;
}

/** Recommended prices by strategy, value tag and filter. */
export function PriceRecoListTab({
  tag,
  hasOldGroups,
  defaultModel,
  ...cards
}: PriceRecoListTabProps) {
  const track = useRecoListTracker();
  const [{data, error}] = useGQLQuery(GET_INSIGHT_BUCKETS, {
    variables: getProductView(tag),
  });
  const known = useLastKnown(`price_strategies_${tag}`, data);
  const strategies = known ? getStrategies(known) : firstStrategies;
  const [first] = useState(defaultModel || strategies[0].key);
  const [chosen = first, setStrategy] = useChosen(
    data ? strategies.map(({key}) => key) : [],
    first,
  );
  /** The tab may not have the strategy: then another one takes its place. */
  const isUnsure = !data && !error && chosen !== InsightSuperType.ALL;
  const valueTags = optionsOf(strategies.find(({key}) => key === chosen));
  // None at first; one whose last price is dealt with gives way to none again.
  const [tagId, chooseTag] = useChosen(
    valueTags.map(({id}) => id),
    '',
    '',
  );
  const valueTag = valueTags.find(({id}) => id === tagId) ?? allTags;
  const {appliedFilters, applyFilters, openPanel, panel} = useFilterPanel(...useInsightFilter(tag));

  useFilterReports(chosen, valueTag.id, appliedFilters);

  return (
    <>
      <RefreshFailure of={{error: error || hasOldGroups, data: strategies, reload: renewAll}} />
      <FoundPrices
        filters={[
          ...appliedFilters.flatMap(asSearchFilter),
          ...getInsightTagFilter(tag),
          ...getInsightSuperTypeFilter(chosen, valueTag.id),
        ]}
        cards={{
          ...cards,
          valueTagConfig: known?.metrics_fetchPriceRecoConfig?.valueTagsMeta ?? undefined,
        }}
        ListEmptyComponent={
          isUnsure ? (
            <RecosLoading />
          ) : (
            <EmptyStrategy
              clearFilters={appliedFilters.length > 0 ? () => applyFilters([]) : undefined}
              showAll={
                chosen === InsightSuperType.ALL
                  ? undefined
                  : () => setStrategy(InsightSuperType.ALL)
              }
            />
          )
        }
        pinned={
          <PriceRecoFilterSummary
            strategies={strategies.map(({key, label}) => ({
              id: key,
              label,
              selected: key === chosen,
            }))}
            valueTags={{buckets: valueTags, selectedTag: valueTag}}
            isFiltered={appliedFilters.length > 0}
            onShowFilters={openPanel}
            onChange={({id}) => {
              if (id === chosen) return;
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
              chooseTag(chosen.id);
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
        belowPinned={<ImpactBanner key={chosen} strategy={chosen} />}
      />
      {panel}
    </>
  );
}
