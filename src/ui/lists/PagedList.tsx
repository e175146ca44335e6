import {FlatList, type FlatListProps} from 'react-native';
import {EmptyList} from './EmptyList';

/** The scrolling list under every paged view. Whatever the caller sets wins. */
export function PagedList<Item>(props: FlatListProps<Item>) {
  return (
    <FlatList
      keyExtractor={(_item, index) => String(index)}
      initialNumToRender={10}
      onEndReachedThreshold={0.25}
      ListEmptyComponent={EmptyList}
      {...props}
    />
  );
}
