import {memo} from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
} from 'react-native';
import {useRoomAtEnd} from '../layout/lowerEdge';
import {scrollsByKeys} from '../layout/scrollsByKeys';
import {EmptyList} from './EmptyList';

export interface PagedListProps<Item> extends Omit<FlatListProps<Item>, 'renderItem'> {
  renderItem: ListRenderItem<Item>;
}

/** The scrolling list under every paged view. Whatever the caller sets wins. */
export function PagedList<Item>({
  renderItem,
  contentContainerStyle,
  ...rest
}: PagedListProps<Item>) {
  return (
    <FlatList
      {...scrollsByKeys}
      renderItem={info => (
        <PagedRow
          {...info}
          render={renderItem as ListRenderItem<unknown>}
          extraData={rest.extraData}
        />
      )}
      keyExtractor={(_item, index) => String(index)}
      initialNumToRender={10}
      // Fewer rows at a time, and fewer out of sight, than the platform's own: slow phones keep up.
      maxToRenderPerBatch={5}
      windowSize={7}
      onEndReachedThreshold={0.25}
      ListEmptyComponent={EmptyList}
      {...rest}
      contentContainerStyle={useRoomAtEnd(contentContainerStyle)}
    />
  );
}

interface PagedRowProps extends ListRenderItemInfo<unknown> {
  render: ListRenderItem<unknown>;
  /** Draws the row again when it changes. */
  extraData: unknown;
}

/** The platform draws all rows again whenever it adds some. */
const PagedRow = memo(function PagedRow({render, extraData: _extraData, ...info}: PagedRowProps) {
  return render(info);
});
