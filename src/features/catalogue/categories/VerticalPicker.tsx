import {useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {ChevronRightIcon} from '@/ui/icons';
import {Container, PressableRow} from '@/ui/layout';
import {TitleText} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Category, type Vertical} from './requests';

interface CategorySelectorProps<Item> {
  title: string;
  list?: Item[] | null;
  labelOf: (item: Item) => string | null | undefined;
  onPress: (item: Item) => void;
}

const CategorySelector = <Item,>({title, list, labelOf, onPress}: CategorySelectorProps<Item>) => (
  <Container style={styles.content}>
    <TitleText>{title}</TitleText>
    <FlatList
      data={list}
      keyExtractor={(_item, index) => String(index)}
      renderItem={({item}) => (
        <PressableRow justify="space-between" style={styles.row} onPress={() => onPress(item)}>
          <Text style={styles.label}>{labelOf(item)}</Text>
          <ChevronRightIcon color={OvColors.Black} />
        </PressableRow>
      )}
      contentContainerStyle={styles.list}
    />
  </Container>
);

interface VerticalPickerProps {
  category: Category;
  onChoose: (vertical: Vertical) => void;
}

/** Leads down a category, in a drawer, to one of its verticals. */
export function VerticalPicker({
  category: {super_category_group: name, groups},
  onChoose,
}: VerticalPickerProps) {
  const [group, setGroup] = useState<NonNullable<typeof groups>[number]>();
  return group ? (
    <CategorySelector
      key={group.group_name}
      title={`${name} > ${group.group_name}`}
      list={group.verticals}
      labelOf={vertical => vertical.vertical_display_name}
      onPress={onChoose}
    />
  ) : (
    <CategorySelector
      title={name}
      list={groups}
      labelOf={({group_name}) => group_name}
      onPress={setGroup}
    />
  );
}

const styles = StyleSheet.create({
  content: {flexShrink: 1},
  list: {paddingBottom: 40},
  row: {
    minHeight: 44,
    marginTop: 8,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: OvColors.BlueMedium,
  },
  label: {flex: 1},
});
