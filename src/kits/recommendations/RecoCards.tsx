import {type ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {GQLPaginatedList, type PagedList, useGQLPaginatedQuery} from '@/kits/pagedList';
import {Failure} from '@/ui/display';
import {type CardActions, LeavingCard, type PaginationProps} from '@/ui/lists';
import {RecoLoading} from './RecoLoading';

/** How a list draws its cards, and what sellers do to them. */
export interface CardsOf<Insight> {
  /** Missing where nothing is done at once. */
  actions?: CardActions;
  /** `isBusy`: an action is under way, and nothing else can be pressed. */
  renderCard: (insight: Insight, isBusy: boolean) => ReactElement;
}

interface Props<Filter, Insight extends {entity_id: string}>
  extends Partial<Omit<PaginationProps<Insight, Filter>, 'actions'>>, CardsOf<Insight> {
  list: PagedList<Filter, Insight>;
  params: Filter;
  /** The seller asks for the list again. */
  onReload?: () => void;
}

/** Recommendations page by page. What stands above the cards stays while they load or fail. */
export function RecoCards<Filter, Insight extends {entity_id: string}>({
  list,
  params,
  actions,
  onReload,
  renderCard,
  ...rest
}: Props<Filter, Insight>) {
  const query = useGQLPaginatedQuery(list);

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
      extraData={actions}
      keepsHead
      LoaderComponent={RecosLoading}
      ErrorComponent={<Failure onRetry={() => void refresh(params)} />}
      renderItem={({item}) => {
        const state = actions?.stateOf(item.entity_id);
        return (
          <View style={styles.card}>
            <LeavingCard isLeaving={state === 'leaving'}>{renderCard(item, !!state)}</LeavingCard>
          </View>
        );
      }}
      {...rest}
    />
  );
}

/** Where the first recommendations will stand. */
export const RecosLoading = () => (
  <View>
    <RecoLoading />
    <RecoLoading />
  </View>
);

const styles = StyleSheet.create({card: {paddingTop: 8}});
