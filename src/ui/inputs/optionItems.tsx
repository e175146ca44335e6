import type {ComponentType} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';
import {Checkbox, describeChoice, RadioBtn} from '../icons/Checkbox';
import type {IconProps} from '../icons/createIcon';
import {Column, Row} from '../layout/Row';
import {WithPress} from '../layout/WithPress';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';

interface OptionItemProps {
  title: string;
  description?: string;
  selected?: boolean;
  /** Every item but the last has a line below it. */
  isLast?: boolean;
  disabled?: boolean;
}

interface OptionKind {
  role: 'checkbox' | 'radio';
  Control: ComponentType<IconProps & {selected?: boolean}>;
  disabledColor: string;
  box?: ViewStyle;
}

function createOptionItem(name: string, {role, Control, disabledColor, box}: OptionKind) {
  function OptionRow({
    title,
    description,
    selected = false,
    isLast = true,
    disabled = false,
  }: OptionItemProps) {
    const chosenColor = selected ? OvColors.Blue : OvColors.BlackExtraLight;
    return (
      <Row align="flex-start" justify="flex-start" style={[box, !isLast && styles.line]}>
        <Control
          selected={selected}
          color={disabled ? disabledColor : chosenColor}
          style={styles.control}
        />
        <Column align="stretch" flex={1}>
          <Text color={OvColors.Black}>{title}</Text>
          {description ? <Text type={TextType.FIELD_DESCRIPTION}>{description}</Text> : null}
        </Column>
      </Row>
    );
  }
  OptionRow.displayName = name;
  return WithPress(OptionRow, describeChoice(role));
}

export const CheckboxOptionItem = createOptionItem('CheckboxOptionItem', {
  role: 'checkbox',
  Control: Checkbox,
  disabledColor: OvColors.Gray2,
});

export const RadioOptionItem = createOptionItem('RadioOptionItem', {
  role: 'radio',
  Control: RadioBtn,
  disabledColor: OvColors.Gray3,
  box: {padding: 12, width: '100%'},
});

const styles = StyleSheet.create({
  line: {borderBottomWidth: 1, borderBottomColor: OvColors.InnerBorder},
  control: {marginRight: 12},
});
