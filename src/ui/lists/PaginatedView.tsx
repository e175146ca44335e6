import {type ComponentType, useEffect, useEffectEvent} from 'react';
import type {ListRenderItemInfo} from 'react-native';
import {Failure} from '../display/Failure';
import {Loader} from '../display/Loader';
import {AnimatedListItem} from './AnimatedListItem';
import {List, type ListProps} from './List';
import {usePullToRefresh, useListQuery} from './useListQuery';

export interface PaginatedViewProps<Item, Params> extends Omit<ListProps<Item>, 'data'> {
  /** The paged list as the application store holds it. */
  data?: {list: Item[]; hasMore: boolean; isFirstPage: boolean};
  loading: boolean;
  error?: unknown;
  paginatedActions: {
    getFirstPage(params: Params): Promise<unknown>;
    getNextPage(params: Params): Promise<unknown>;
    refreshList(params: Params): Promise<unknown>;
    resetList(): void;
  };
  params: Params;
  resetOnUnmount?: boolean;
  shouldAnimate?: boolean | ((info: ListRenderItemInfo<Item>) => boolean);
  ErrorComponent?: ComponentType<{error: unknown}>;
  EmptyListComponent?: ComponentType;
}

/** The store keeps what went wrong in the list's `error`; the rejection adds nothing. */
const settle = (call: Promise<unknown>) => call.catch(() => {});

/** A list whose pages live in the application store. No screen needs it yet: take `Pagination`. */
export function PaginatedView<Item, Params>({
  data,
  loading,
  error,
  paginatedActions,
  params,
  resetOnUnmount = true,
  shouldAnimate = true,
  ErrorComponent,
  EmptyListComponent,
  renderItem,
  ...rest
}: PaginatedViewProps<Item, Params>) {
  const loadFirst = (asked: Params) => settle(paginatedActions.getFirstPage(asked));
  // A query that was applied anew is asked again, also when it says the same.
  const query = useListQuery(params, true, loadFirst, Object.is);
  const pull = usePullToRefresh(query, asked => settle(paginatedActions.refreshList(asked)));
  const leave = useEffectEvent(() => {
    if (resetOnUnmount) paginatedActions.resetList();
  });
  useEffect(() => () => leave(), []);

  const items = data?.list ?? [];
  if (loading && (data?.isFirstPage ?? true)) return <Loader />;
  if (error && ErrorComponent) return <ErrorComponent error={error} />;
  if (error && !items.length) return <Failure onRetry={() => loadFirst(params)} />;
  if (!items.length && EmptyListComponent) return <EmptyListComponent />;

  const animates = (info: ListRenderItemInfo<Item>) =>
    typeof shouldAnimate === 'function' ? shouldAnimate(info) : shouldAnimate;
  return (
    <List
      data={items}
      renderItem={info =>
        animates(info) ? (
          <AnimatedListItem index={info.index}>{renderItem(info)}</AnimatedListItem>
        ) : (
          renderItem(info)
        )
      }
      ListFooterComponent={data?.hasMore ? Loader : null}
      onEndReached={() => {
        if (!loading && data?.hasMore) settle(paginatedActions.getNextPage(params));
      }}
      {...pull}
      {...rest}
    />
  );
}
