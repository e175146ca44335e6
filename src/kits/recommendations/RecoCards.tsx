import {type ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {GQLPaginatedList, type PagedList, useGQLPaginatedQuery} from '@/kits/pagedList';
import {
  type CardActions,
  LeavingCard,
  ListError,
  type PaginationProps,
  useCardActions,
} from '@/ui/lists';
import {RecoLoading} from './RecoLoading';

export interface RecoCardProps<Insight> {
  insight: Insight;
  /** Its action is under way: nothing else can be pressed. */
  isBusy: boolean;
  actions: CardActions;
}

interface Props<Filter, Insight extends {entity_id: string}> extends Partial<
  PaginationProps<Insight, Filter>
> {
  list: PagedList<Filter, unknown, Insight>;
  params: Filter;
  /** Takes listings that were dealt with out of the lists, once their cards have slid out. */
  onGone: (ids: string[]) => void;
  /** The seller asks for the list again. */
  onReload?: () => void;
  renderCard: (card: RecoCardProps<Insight>) => ReactElement;
}

/** Recommendations page by page. What stands above the cards stays while they load or fail. */
export function RecoCards<Filter, Insight extends {entity_id: string}>({
  list,
  params,
  onGone,
  onReload,
  renderCard,
  ...rest
}: Props<Filter, Insight>) {
  const actions = useCardActions(onGone);
  const query = useGQLPaginatedQuery(list, actions.settled);

  const refresh = (filter: Filter) => {
    // The first load comes by itself.
    if (query.request.data) onReload?.();
    return query.actions.refresh(filter);
  };
  return (
    <GQLPaginatedList
      {...query}
      actions={{...query.actions, refresh}}
      params={params}
      keyExtractor={({entity_id}) => entity_id}
      extraData={actions}
      keepsHead
      LoaderComponent={RecosLoading}
      ErrorComponent={<ListError action="RETRY" onRetry={() => void refresh(params)} />}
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
      {...rest}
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
