/*
 * Makes the checkbox, the radio button and the checkbox with a label, which hold no state: the
 * caller passes `selected` and changes it on a press. `createMark` builds the first two from a
 * pair of icons, and `describeChoice` gives all three their role and checked state for the screen
 * reader.
 */
import type {ComponentType} from 'react';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
import {slopFor} from '../layout/Touchable';
import {WithPress} from '../layout/WithPress';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import type {IconProps} from './createIcon';
import {
  CheckboxCheckedIcon,
  CheckboxUncheckedIcon,
  RadioBtnChecked,
  RadioBtnUnchecked,
} from './glyphs';

interface Choice {
  selected?: boolean;
}

/** Makes a pressable choice known to the screen reader as what it is, with its state. */
export const describeChoice =
  (role: 'checkbox' | 'radio') =>
  ({selected = false}: Choice) => ({role, 'aria-checked': selected});

/**
 * `name` becomes the `displayName`, which the inner function `Mark` would otherwise give alike to
 * both marks.
 */
function createMark(
  name: string,
  role: 'checkbox' | 'radio',
  On: ComponentType<IconProps>,
  Off: ComponentType<IconProps>,
) {
  function Mark({selected, ...rest}: IconProps & Choice) {
    // Without `selected` the mark is off, in line with the `false` that `describeChoice` reports.
    const Icon = selected ? On : Off;
    return <Icon {...rest} />;
  }
  Mark.displayName = name;
  // `size` is taken out for the touch area, with the same 24 that the icons default to; the rest,
  // with `selected` in it, describes the choice.
  return WithPress(Mark, ({size = 24, ...choice}) => ({
    ...describeChoice(role)(choice),
    hitSlop: slopFor(size),
  }));
}

export const Checkbox = createMark(
  'Checkbox',
  'checkbox',
  CheckboxCheckedIcon,
  CheckboxUncheckedIcon,
);
export const RadioBtn = createMark('RadioBtn', 'radio', RadioBtnChecked, RadioBtnUnchecked);

interface CheckboxItemProps extends Choice {
  label: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

function LabelledCheckbox({label, selected, style, textStyle}: CheckboxItemProps) {
  // The inner `Checkbox` gets no handler: the press belongs to the whole item, label included.
  // Both get the same `selected`, so mark and spoken state agree.
  return (
    <Row style={style}>
      <Checkbox selected={selected} style={{marginRight: 8}} />
      <Text color={OvColors.Black} style={textStyle}>
        {label}
      </Text>
    </Row>
  );
}
LabelledCheckbox.displayName = 'CheckboxItem';

export const CheckboxItem = WithPress(LabelledCheckbox, describeChoice('checkbox'));
