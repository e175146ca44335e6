import {FlatList, StyleSheet} from 'react-native';
import {SearchInput} from '../inputs/SearchInput';
import {Text} from '../text/Text';
import {matchesWords} from './matchesWords';
import {MultiSelectItem, SingleSelectItem} from './selectItems';
import type {SelectionItem} from './selectionRules';
import {useThrottledInput} from './useDelayedInput';

interface SearchableSelectListProps<Item> {
  items: Item[];
  multiple: boolean;
  searchable: boolean;
  /** Receives the item's position among all items, shown or not. */
  onPress(position: number): void;
}

/** The options of a select drawer, and a box to find one among many. */
export function SearchableSelectList<Item extends SelectionItem>({
  items,
  multiple,
  searchable,
  onPress,
}: SearchableSelectListProps<Item>) {
  const [search, {setValue}] = useThrottledInput();
  const shown = items
    .map((item, index) => ({...item, index}))
    .filter(({label}) => matchesWords(search.delayedVal, label));
  const SelectItem = multiple ? MultiSelectItem : SingleSelectItem;
  return (
    <>
      {searchable && (
        <SearchInput placeholder="Search..." value={search.value} onChangeText={setValue} />
      )}
      <FlatList
        role={multiple ? 'group' : 'radiogroup'}
        aria-label="list"
        data={shown}
        keyExtractor={({index}) => String(index)}
        renderItem={({item: {label, selected, index}, index: row}) => (
          <SelectItem
            label={label}
            selected={selected}
            index={index}
            isLast={row === shown.length - 1}
            onPress={onPress}
          />
        )}
        ListEmptyComponent={<Text style={styles.nothing}>No items found.</Text>}
        keyboardShouldPersistTaps="handled"
        style={searchable ? styles.filling : styles.shrinking}
        contentContainerStyle={styles.content}
      />
    </>
  );
}

const styles = StyleSheet.create({
  filling: {flex: 1},
  shrinking: {flexGrow: 0, flexShrink: 1},
  content: {paddingVertical: 8},
  nothing: {padding: 12},
});
