import {type ComponentType, type ReactNode, useImperativeHandle, useRef} from 'react';
import {type FlatList, StyleSheet, View} from 'react-native';
import {type RequestError} from '@/runtime/net';
import {Failure} from '../display/Failure';
import {Loader} from '../display/Loader';
import {RefreshFailure} from '../display/RefreshFailure';
import {Center} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {useTheme} from '../theme/ThemeProvider';
import {List, type ListProps} from './List';
import {useListQuery, usePullToRefresh} from './useListQuery';

export interface PaginationProps<Item, Params> extends Omit<ListProps<Item>, 'data'> {
  /**
   * `data` is what `params` ask for, and nothing else; it stays while it is asked for again. With neither
   * it nor an `error` the first page is on its way.
   */
  request: {data: unknown; error: RequestError | null; nextError?: unknown};
  actions: {
    refresh(params: Params): Promise<unknown>;
    next(params: Params): unknown;
    /** Asks again for all rows so far. */
    renew(): unknown;
  };
  helpers: {
    /** -1 stands for a list that tells nothing of its end. */
    hasMore(): boolean | -1;
    getList(): Item[];
  };
  /** What the list asks for. It starts again at the first page when this changes by content. */
  params: Params;
  /** Without it the screen loads the first page. */
  refreshOnMount?: boolean;
  /** Whether the next page loads by itself when the end comes near. */
  autoFetch?: boolean;
  LoaderComponent?: ComponentType;
  ErrorComponent?: ReactNode | ((error: unknown) => ReactNode);
  /** Of the button that asks for a failed first page again. */
  retryText?: string;
  /** What stands above the rows, `ListHeaderComponent` and `pinned`, stays while they load or fail. */
  keepsHead?: boolean;
}

/** A list that loads page by page. Other props go to the platform's list, and win. */
export function Pagination<Item, Params>({
  ref,
  request,
  actions,
  helpers,
  params,
  refreshOnMount = false,
  autoFetch = true,
  LoaderComponent = Loader,
  ErrorComponent,
  retryText = 'Retry',
  keepsHead = false,
  ...rest
}: PaginationProps<Item, Params>) {
  const {data, error, nextError} = request;
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => list.current!);
  const query = useListQuery(params, refreshOnMount, asked => {
    // Rows that are known stand at once, and would begin where the last ones were scrolled to.
    list.current?.scrollToOffset({offset: 0, animated: false});
    void actions.refresh(asked);
  });
  const pull = usePullToRefresh(query, actions.refresh);

  const instead = data ? null : !error ? (
    <LoaderComponent />
  ) : typeof ErrorComponent === 'function' ? (
    ErrorComponent(error)
  ) : (
    (ErrorComponent ?? (
      <Failure error={error} action={retryText} onRetry={() => actions.refresh(params)} />
    ))
  );
  if (instead && !keepsHead) {
    // Where the rows will stand, clear of what lies over the list.
    return <View style={[styles.place, rest.contentContainerStyle]}>{instead}</View>;
  }

  const items = instead ? [] : helpers.getList();
  const hasMore = helpers.hasMore();
  const foot = instead ? null : nextError ? (
    <Failure inline message="Could not load more." onRetry={() => actions.next(params)} />
  ) : hasMore === true ? (
    <LoaderComponent />
  ) : !hasMore && items.length ? (
    <ListEnd />
  ) : null;
  return (
    <>
      <RefreshFailure of={{error, data, reload: actions.renew}} />
      <List
        ref={list}
        data={items}
        ListFooterComponent={foot}
        onEndReached={() => {
          if (autoFetch && hasMore === true && !nextError && !instead) actions.next(params);
        }}
        {...pull}
        {...rest}
        {...(instead && {ListEmptyComponent: <View>{instead}</View>})}
      />
    </>
  );
}

function ListEnd() {
  const [{theme}] = useTheme();
  return (
    <Center style={[styles.end, {backgroundColor: theme.page.backgroundColor}]}>
      <Text color={OvColors.Black}>That&apos;s it for now.</Text>
    </Center>
  );
}

const styles = StyleSheet.create({place: {flex: 1}, end: {paddingVertical: 12}});
