import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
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

interface MarkProps extends IconProps {
  selected?: boolean;
}

function CheckboxMark({selected, ...rest}: MarkProps) {
  const Mark = selected ? CheckboxCheckedIcon : CheckboxUncheckedIcon;
  return <Mark {...rest} />;
}
CheckboxMark.displayName = 'Checkbox';

export const Checkbox = WithPress(CheckboxMark, ({selected = false}) => ({
  role: 'checkbox',
  'aria-checked': selected,
}));

function RadioMark({selected, ...rest}: MarkProps) {
  const Mark = selected ? RadioBtnChecked : RadioBtnUnchecked;
  return <Mark {...rest} />;
}
RadioMark.displayName = 'RadioBtn';

export const RadioBtn = WithPress(RadioMark, ({selected = false}) => ({
  role: 'radio',
  'aria-checked': selected,
}));

interface CheckboxItemProps {
  label: string;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

function CheckboxWithLabel({label, selected, style, textStyle}: CheckboxItemProps) {
  return (
    <Row style={style}>
      <Checkbox selected={selected} style={{marginRight: 8}} />
      <Text color={OvColors.Black} style={textStyle}>
        {label}
      </Text>
    </Row>
  );
}
CheckboxWithLabel.displayName = 'CheckboxItem';

export const CheckboxItem = WithPress(CheckboxWithLabel, ({selected = false}) => ({
  role: 'checkbox',
  'aria-checked': selected,
}));
