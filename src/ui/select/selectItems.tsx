import {type ComponentType, memo} from 'react';
import {StyleSheet} from 'react-native';
import {DividerComponent} from '../display/dividers';
import {Checkbox, RadioBtn} from '../icons/Checkbox';
import type {IconProps} from '../icons/createIcon';
import {Flex, PressableRow} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {AppDimens} from '../theme/dimensions';

interface SelectItemProps {
  label: string;
  index: number;
  selected: boolean;
  /** Every row but the last has a line below it. */
  isLast: boolean;
  onPress(index: number): void;
}

function createSelectItem(
  name: string,
  role: 'radio' | 'checkbox',
  Mark: ComponentType<IconProps & {selected?: boolean}>,
) {
  function SelectItem({label, index, selected, isLast, onPress}: SelectItemProps) {
    return (
      <>
        <PressableRow
          role={role}
          aria-checked={selected}
          onPress={() => onPress(index)}
          style={styles.row}>
          <Mark selected={selected} color={selected ? OvColors.Blue : undefined} />
          <Flex style={styles.label}>
            <Text>{label}</Text>
          </Flex>
        </PressableRow>
        {!isLast && <DividerComponent />}
      </>
    );
  }
  SelectItem.displayName = name;
  return memo(SelectItem);
}

export const SingleSelectItem = createSelectItem('SingleSelectItem', 'radio', RadioBtn);
export const MultiSelectItem = createSelectItem('MultiSelectItem', 'checkbox', Checkbox);

const styles = StyleSheet.create({
  row: {padding: AppDimens.Padding},
  label: {marginLeft: AppDimens.Margin},
});
