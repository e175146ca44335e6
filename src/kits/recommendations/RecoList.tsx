import {type ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {useStore} from 'zustand';
import {GQLPaginatedList, ListError, RecoLoading, useGQLPaginatedQuery} from '@/kits/pagedList';
import {type PageTracker} from '@/runtime/analytics';
import {sellerStore} from '@/runtime/stores';
import {useCollapsingScroll} from '@/ui/tabs';
import {type InsightKind} from './insightKind';
import {LeavingCard} from './LeavingCard';
import {removeInsights} from './removeInsights';
import {type RecoActions, useRecoActions} from './useRecoActions';

/** What every list of recommendations takes from the screen that it stands on. */
export interface RecoListProps {
  /** The cohort of products: a `filter_key` of `COHORTS_LIST`. */
  tag: string;
  /** The seller asks for the list anew: what tells of it elsewhere, such as its count, is old, too. */
  onListRefresh?: () => void;
  /** The page that hears of what the seller does. */
  tracker: PageTracker;
}

interface CardProps<Insight> {
  insight: Insight;
  /** Its action is under way: nothing else can be pressed. */
  isBusy: boolean;
  actions: RecoActions;
}

interface Props<Insight extends {entity_id: string}> extends Omit<RecoListProps, 'tracker'> {
  kind: InsightKind<Insight>;
  /** For what lies over the end of the list. */
  roomAtEnd?: number;
  renderCard: (card: CardProps<Insight>) => ReactElement;
}

/** The recommendations of one kind for a cohort. Cards that were dealt with slide out for good. */
export function RecoList<Insight extends {entity_id: string}>({
  kind,
  tag,
  onListRefresh,
  roomAtEnd,
  renderCard,
}: Props<Insight>) {
  const tier = useStore(sellerStore, ({sellerData}) => sellerData?.zorbel_tier_v2?.tier ?? '');
  const params = kind.getFilter(tag, tier);
  const list = useGQLPaginatedQuery(kind.list);
  const actions = useRecoActions(ids => removeInsights(kind, ids));

  const scroll = useCollapsingScroll();
  const refresh: typeof list.actions.refresh = filter => {
    // The first load is nobody's wish.
    if (list.request.data) onListRefresh?.();
    return list.actions.refresh(filter);
  };
  return (
    <GQLPaginatedList
      {...list}
      {...scroll}
      contentContainerStyle={[scroll?.contentContainerStyle, {paddingBottom: roomAtEnd}]}
      actions={{...list.actions, refresh}}
      params={params}
      keyExtractor={({entity_id}) => entity_id}
      extraData={actions}
      keepsHead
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
