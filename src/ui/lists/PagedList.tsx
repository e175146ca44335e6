import isEqual from 'fast-deep-equal';
import {memo, type ReactElement, useState} from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  Platform,
} from 'react-native';
import {useRoomAtEnd} from '../layout/lowerEdge';
import {scrollsByKeys} from '../layout/scrollsByKeys';
import {SecondTap} from '../layout/SecondTap';
import {restOfHurry} from '../layout/Touchable';
import {EmptyList} from './EmptyList';

export interface PagedListProps<Item> extends Omit<FlatListProps<Item>, 'renderItem'> {
  renderItem: ListRenderItem<Item>;
  /** Stands between the head and the rows, and stays at the top while they scroll. */
  pinned?: ReactElement;
  /** Follows it, and scrolls away with the rows. */
  belowPinned?: ReactElement;
}

/** The scrolling list under every paged view. Whatever the caller sets wins. */
export function PagedList<Item>({
  renderItem,
  contentContainerStyle,
  pinned,
  belowPinned,
  ...rest
}: PagedListProps<Item>) {
  const placeOf = usePlaces(rest.data);
  const list: FlatListProps<Item> = {
    ...scrollsByKeys,
    renderItem: info => (
      <PagedRow
        {...info}
        render={renderItem as ListRenderItem<unknown>}
        extraData={rest.extraData}
        {...placeOf(info)}
      />
    ),
    keyExtractor: (_item, index) => String(index),
    initialNumToRender: 10,
    // Fewer rows at a time, and fewer out of sight, than the platform's own: slow phones keep up.
    maxToRenderPerBatch: 5,
    windowSize: 7,
    onEndReachedThreshold: 0.25,
    ListEmptyComponent: EmptyList,
    ...rest,
    contentContainerStyle: [useRoomAtEnd(contentContainerStyle), !!rest.data?.length && oneByOne],
  };
  return pinned ? (
    <FlatList {...withPinned(list as FlatListProps<unknown>, [pinned, belowPinned])} />
  ) : (
    <FlatList {...list} />
  );
}

/** For each row that comes, a browser would measure all others of a flexible column again. */
const oneByOne = Platform.select<object>({web: {display: 'block'}});

/** A list that gets shorter at its end moves the rows before the gap, too. */
const NOTHING = Symbol('nothing');

/** What stood in a row's place before the list last changed. */
function usePlaces<Item>(data: FlatListProps<Item>['data']) {
  const [rows, setRows] = useState({before: data, now: data});
  if (rows.now !== data) setRows({before: rows.now, now: data});
  const {before, now} = rows;
  const isShorter = (before?.length ?? 0) > (now?.length ?? 0);
  return ({index, item}: ListRenderItemInfo<Item>) => {
    const stood = isShorter ? NOTHING : before?.[index];
    return stood === undefined || stood === item ? {} : {stood, change: now};
  };
}

/** Only rows can stick to the top, so what stands above the list's own becomes the first of them. */
function withPinned(
  list: FlatListProps<unknown>,
  above: (ReactElement | undefined)[],
): FlatListProps<unknown> {
  const {data, renderItem, keyExtractor, ListEmptyComponent: Empty, ...rest} = list;
  const rows = Array.from(data ?? []);
  return {
    ...rest,
    data: [...above, ...rows],
    stickyHeaderIndices: [rest.ListHeaderComponent ? 1 : 0],
    keyExtractor: (row, index) =>
      index < above.length
        ? `above ${index}`
        : (keyExtractor?.(row, index - above.length) ?? String(index)),
    renderItem: info =>
      info.index < above.length
        ? (above[info.index] ?? null)
        : (renderItem?.({...info, index: info.index - above.length}) ?? null),
    ListFooterComponent:
      rows.length > 0 ? rest.ListFooterComponent : typeof Empty === 'function' ? <Empty /> : Empty,
  };
}

interface PagedRowProps extends ListRenderItemInfo<unknown> {
  render: ListRenderItem<unknown>;
  /** Draws the row again when it changes. */
  extraData: unknown;
  /** What was in its place until the last `change`, if that may have moved it. */
  stood?: unknown;
  change?: unknown;
}

/** The platform draws all rows again whenever it adds some. */
const PagedRow = memo(function PagedRow({
  render,
  extraData: _extraData,
  stood,
  change,
  ...info
}: PagedRowProps) {
  // One that comes later, as the seller scrolls, has moved nowhere.
  const [known, setKnown] = useState(() => (restOfHurry() > 0 ? undefined : change));
  const [move, setMove] = useState<unknown>();
  if (change && change !== known) {
    setKnown(change);
    if (!isEqual(stood, info.item)) setMove(change);
  }
  return (
    <>
      {render(info)}
      {!!move && <SecondTap of={move} isUnasked />}
    </>
  );
});
