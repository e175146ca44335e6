import isEqual from 'fast-deep-equal';
import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  Platform,
  View,
} from 'react-native';
import {useRoomAtEnd} from '../layout/lowerEdge';
import {usePressInSight} from '../layout/pressInSight';
import {scrollsByKeys} from '../layout/scrollsByKeys';
import {SecondTap} from '../layout/SecondTap';
import {restOfHurry} from '../layout/Touchable';
import {EmptyList} from './EmptyList';

export interface ListProps<Item> extends Omit<FlatListProps<Item>, 'renderItem'> {
  ref?: Ref<FlatList<Item>>;
  renderItem: ListRenderItem<Item>;
  ListHeaderComponent?: ReactElement | null;
  /** Stands between the head and the rows, and stays at the top while they scroll. */
  pinned?: ReactElement;
  /** Follows it, and scrolls away with the rows. */
  belowPinned?: ReactElement;
}

/** The scrolling list under every paged view. Whatever the caller sets wins. */
export function List<Item>({
  ref,
  renderItem,
  contentContainerStyle,
  pinned,
  belowPinned,
  ListHeaderComponent,
  ...rest
}: ListProps<Item>) {
  const [headMoves, setHeadMoves] = useState(0);
  const moves = useMoves(rest) + headMoves;
  const head = (part?: ReactElement | null) =>
    part ? <Head onMove={() => setHeadMoves(count => count + 1)}>{part}</Head> : undefined;
  const view = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => view.current!);
  const list: FlatListProps<Item> = {
    ...scrollsByKeys,
    onLayout: usePressInSight(() => view.current?.getNativeScrollRef()),
    renderItem: info => (
      <PagedRow
        {...info}
        render={renderItem as ListRenderItem<unknown>}
        extraData={rest.extraData}
        moves={moves}
      />
    ),
    keyExtractor: (_item, index) => String(index),
    initialNumToRender: 10,
    // Fewer rows at a time, and fewer out of sight, than the platform's own: slow phones keep up.
    maxToRenderPerBatch: 5,
    windowSize: 7,
    onEndReachedThreshold: 0.25,
    ListEmptyComponent: EmptyList,
    ListHeaderComponent: head(ListHeaderComponent),
    ...rest,
    contentContainerStyle: [useRoomAtEnd(contentContainerStyle), !!rest.data?.length && oneByOne],
  };
  return pinned ? (
    <FlatList
      ref={view as Ref<FlatList>}
      {...withPinned(list as FlatListProps<unknown>, [pinned, head(belowPinned)])}
    />
  ) : (
    <FlatList ref={view} {...list} />
  );
}

/** For each row that comes, a browser would measure all others of a flexible column again. */
const oneByOne = Platform.select<object>({web: {display: 'block'}});

/** What stands above the rows: all of them move when it grows or closes up. */
function Head({onMove, children}: {onMove: () => void; children: ReactNode}) {
  const height = useRef<number>(undefined);
  return (
    <View
      onLayout={({nativeEvent: {layout}}) => {
        if (layout.height !== (height.current ?? layout.height)) onMove();
        height.current = layout.height;
      }}>
      {children}
    </View>
  );
}

/**
 * How often rows have left or come between. All may move then, also those before the gap: a browser keeps
 * what follows it in place, and a list's end pulls them down.
 */
function useMoves<Item>({data, keyExtractor}: Partial<FlatListProps<Item>>): number {
  const [rows, setRows] = useState({data, moves: 0});
  if (rows.data === data) return rows.moves;
  const isAt = (index: number, row: Item) => {
    const other = data?.[index];
    if (!other || other === row) return !!other;
    return keyExtractor
      ? keyExtractor(other, index) === keyExtractor(row, index)
      : isEqual(other, row);
  };
  const hasMoved = Array.from(rows.data ?? []).some((row, index) => !isAt(index, row));
  const moves = rows.moves + Number(hasMoved);
  setRows({data, moves});
  return moves;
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
  moves: number;
}

/** The platform draws all rows again whenever it adds some. */
const PagedRow = memo(function PagedRow({
  render,
  extraData: _extraData,
  moves,
  ...info
}: PagedRowProps) {
  const {item} = info;
  const [known, setKnown] = useState({moves, item});
  const [move, setMove] = useState<unknown>();
  if (moves !== known.moves || item !== known.item) {
    const next = {moves, item};
    setKnown(next);
    // New figures take no press away, unless one has just brought them: its button may be another now.
    if (moves !== known.moves || (restOfHurry() && !isEqual(item, known.item))) setMove(next);
  }
  return (
    <>
      {render(info)}
      {!!move && <SecondTap of={move} />}
    </>
  );
});
