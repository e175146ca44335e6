import {type ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {useStore} from 'zustand';
import {GQLPaginatedList, ListError, RecoLoading, useGQLPaginatedQuery} from '@/kits/pagedList';
import {type PageTracker} from '@/runtime/analytics';
import {sellerStore} from '@/runtime/stores';
import {FilterChips} from '@/ui/display';
import {useCollapsingScroll} from '@/ui/tabs';
import {type InsightKind} from './insightKind';
import {LeavingCard} from './LeavingCard';
import {removeInsights} from './removeInsights';
import {type RecoActions, useRecoActions} from './useRecoActions';
import {type useInsightTypeSelection} from './useInsightTypeSelection';

/** What every list of recommendations takes from the screen that it stands on. */
export interface RecoListProps {
  /** The cohort of products: a `filter_key` of `COHORTS_LIST`. */
  tag: string;
  /** The kinds of recommendations to change between; without it the list stands alone. */
  selection?: ReturnType<typeof useInsightTypeSelection>;
  /** The page that hears of what the seller does. */
  tracker: PageTracker;
}

interface CardProps<Insight> {
  insight: Insight;
  /** Its action is under way: nothing else can be pressed. */
  isBusy: boolean;
  actions: RecoActions;
}

interface Props<Insight extends {entity_id: string}> extends RecoListProps {
  kind: InsightKind<Insight>;
  renderCard: (card: CardProps<Insight>) => ReactElement;
}

/** The recommendations of one kind for a cohort. Cards that were dealt with slide out for good. */
export function RecoList<Insight extends {entity_id: string}>({
  kind,
  tag,
  selection,
  tracker,
  renderCard,
}: Props<Insight>) {
  const tier = useStore(sellerStore, ({sellerData}) => sellerData?.zorbel_tier_v2?.tier ?? '');
  const params = kind.getFilter(tag, tier);
  const list = useGQLPaginatedQuery(kind.list);
  const actions = useRecoActions(ids => removeInsights(kind, ids));

  const chips = selection && (
    <FilterChips
      filterChips={selection.chips}
      onChipPress={({index, selectedLabel}) => {
        tracker.target(`${tag}_${selectedLabel}`).click();
        selection.select(index);
      }}
    />
  );
  const refresh: typeof list.actions.refresh = filter => {
    // The first load comes with counts of its own.
    if (list.request.data) void selection?.query.fetch();
    return list.actions.refresh(filter);
  };
  return (
    <GQLPaginatedList
      {...list}
      {...useCollapsingScroll()}
      actions={{...list.actions, refresh}}
      params={params}
      keyExtractor={({entity_id}) => entity_id}
      extraData={actions}
      keepsHead
      ListHeaderComponent={chips}
      LoaderComponent={RecosLoading}
      ErrorComponent={<ListError onRetry={() => void refresh(params)} />}
      renderItem={({item}) => {
        const state = actions.stateOf(item.entity_id);
        return (
          <View style={styles.card}>
            <LeavingCard isLeaving={state === 'leaving'}>
              {renderCard({insight: item, isBusy: !!state, actions})}
            </LeavingCard>
          </View>
        );
      }}
    />
  );
}

const RecosLoading = () => (
  <View>
    <RecoLoading />
    <RecoLoading />
  </View>
);

const styles = StyleSheet.create({card: {paddingTop: 8}});
