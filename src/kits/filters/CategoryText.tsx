import {StyleSheet} from 'react-native';
import {PressableColumn} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {AppDimens, OvColors, OvTextColor} from '@/ui/theme';
import {type FilterCategory} from './model';
import {getSelectionText} from './selectionText';

interface CategoryTextProps {
  data: FilterCategory;
  selected: boolean;
  onSelected: () => void;
}

/** A category in the panel's column, with a few words on what is chosen in it. */
export function CategoryText({data, selected, onSelected}: CategoryTextProps) {
  const selectionText = getSelectionText(data);
  return (
    <PressableColumn
      role="tab"
      aria-selected={selected}
      onPress={onSelected}
      style={[styles.row, selected && styles.selected]}>
      <Text color={OvTextColor.BlackPrimary}>{data.name}</Text>
      {selectionText ? (
        <Text type={TextType.CAPTION} color={OvColors.Blue}>
          {selectionText}
        </Text>
      ) : null}
    </PressableColumn>
  );
}

const styles = StyleSheet.create({
  row: {
    padding: 12,
    borderTopWidth: AppDimens.BorderWidth,
    borderBottomWidth: AppDimens.BorderWidth,
    borderColor: 'transparent',
  },
  selected: {borderColor: OvColors.GrayBottomBorder2, backgroundColor: OvColors.White},
});
