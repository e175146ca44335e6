import {StyleSheet, View} from 'react-native';
import {Checkbox, RadioBtn} from '@/ui/icons';
import {PressableRow} from '@/ui/layout';
import {Text} from '@/ui/text';
import {Dimens, OvColors, OvTextColor} from '@/ui/theme';
import {type FilterSubCategory, type ListCategory, type ValueSelection} from '../model';

/** What the row of every kind of value is given. */
export interface ValueProps {
  category: ListCategory;
  subCategory: FilterSubCategory;
  onSelected: (info: ValueSelection['selectionInfo']) => void;
}

interface ValueRowProps {
  value: FilterSubCategory;
  selectionType: ListCategory['selectionType'];
  /** A second line, on what the choice stands for. */
  detail?: string;
  onPress: () => void;
}

const marks = {
  SINGLE: {role: 'radio', Mark: RadioBtn},
  MULTIPLE: {role: 'checkbox', Mark: Checkbox},
} as const;

/** A value with its mark, as every list of the panel shows it. */
export function ValueRow({
  value: {name, selected = false},
  selectionType,
  detail,
  onPress,
}: ValueRowProps) {
  const {role, Mark} = marks[selectionType];
  return (
    <PressableRow
      role={role}
      aria-checked={selected}
      aria-label={name}
      onPress={onPress}
      style={styles.row}>
      <View style={styles.mark}>
        <Mark selected={selected} color={selected ? OvColors.Blue : OvColors.Gray3} />
      </View>
      <View style={styles.texts}>
        <Text color={OvTextColor.BlackPrimary}>{name}</Text>
        {detail ? <Text color={OvTextColor.BlackPrimary}>{detail}</Text> : null}
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: Dimens.Keyline48, paddingVertical: Dimens.Keyline12, paddingRight: 12},
  mark: {marginHorizontal: 12},
  texts: {flex: 1},
});
