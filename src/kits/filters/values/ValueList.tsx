import {type ComponentType, useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {Field, SearchInput} from '@/ui/inputs';
import {Center} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type FilterSubCategory, type ListCategory, type SubCategorySelection} from '../model';
import {DateRangeRow} from './DateRangeRow';
import {searchValues} from './searchValues';
import {TreeView} from './TreeView';
import {type ValueProps, ValueRow} from './ValueRow';

/** With more values than this, the seller can search. */
const SHORT_LIST = 15;

const rows: Record<NonNullable<FilterSubCategory['type']>, ComponentType<ValueProps>> = {
  TEXT: ({category, subCategory, onSelected}) => (
    <ValueRow
      value={subCategory}
      selectionType={category.selectionType}
      onPress={() => onSelected({})}
    />
  ),
  DEFINED_DATE_RANGE: ({category, subCategory, onSelected}) => (
    <ValueRow
      value={subCategory}
      selectionType={category.selectionType}
      onPress={() => onSelected(subCategory.data ?? {})}
    />
  ),
  DATE_RANGE: DateRangeRow,
  TREE: ({category, subCategory, onSelected}) => (
    <TreeView
      node={subCategory}
      selectionType={category.selectionType}
      onPress={path => onSelected({path})}
    />
  ),
};

interface ValueListProps {
  category: ListCategory;
  values: FilterSubCategory[];
  onSelect: (selection: SubCategorySelection) => void;
}

export function ValueList({category, values, onSelect}: ValueListProps) {
  const [searchText, setSearchText] = useState('');
  const isSearchable =
    category.subCategoryViewType === 'SEARCHABLE_LIST' && values.length > SHORT_LIST;
  return (
    <>
      {isSearchable && (
        <Field style={styles.search}>
          <SearchInput
            aria-label={`Search ${category.name}`}
            value={searchText}
            onChangeText={setSearchText}
          />
        </Field>
      )}
      <FlatList
        data={searchText ? searchValues(values, searchText) : values}
        // By its own place, so that an open branch stays open while the list is searched.
        keyExtractor={(value, position) => String(value.index ?? position)}
        initialNumToRender={25}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <Center style={styles.empty}>
            <Text>No filter items found</Text>
          </Center>
        }
        renderItem={({item, index}) => {
          const Value = rows[item.type ?? 'TEXT'];
          return (
            <Value
              category={category}
              subCategory={item}
              onSelected={selectionInfo =>
                onSelect({category, index, subCategory: item, selectionInfo})
              }
            />
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: {marginHorizontal: 12},
  empty: {padding: 12},
});
