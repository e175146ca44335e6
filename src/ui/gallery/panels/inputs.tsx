/*
 * Shows the text inputs in their various states: empty, filled, disabled, limited, multiline and
 * with an error. The inputs are controlled, so most samples use wrapped versions from filled, each
 * holding its own text in state. That way every box can be typed in without the panel keeping a
 * value for it.
 */
import {type ComponentType, useState} from 'react';
import type {TextInputProps} from 'react-native';
import {ChevronDown} from '../../icons/glyphs';
import {EmailInput} from '../../inputs/EmailInput';
import {Field} from '../../inputs/Field';
import {InputLayout} from '../../inputs/FieldLayout';
import {Input} from '../../inputs/Input';
import {SearchInput} from '../../inputs/SearchInput';
import {TextArea} from '../../inputs/TextArea';
import {TextField} from '../../inputs/TextField';
import {useHelperViews} from '../../overlays/useHelperViews';
import {Text} from '../../text/Text';
import {OvColors} from '../../theme/colours';
import {Sample} from '../Sample';

/** A text box that keeps its own text, as the screen around it would. */
const filled = <P extends Pick<TextInputProps, 'value' | 'onChangeText'>>(Box: ComponentType<P>) =>
  function Filled({text = '', ...rest}: Omit<P, 'value' | 'onChangeText'> & {text?: string}) {
    // text is only the starting value: a later change of the prop is ignored, as useState reads it
    // on the first render alone. The default '' makes the box controlled from the start.
    const [value, onChangeText] = useState(text);
    // TypeScript can't prove that rest plus the two props add up to P, hence the double cast.
    // value and onChangeText come after the spread, so the kept state wins.
    return <Box {...(rest as unknown as P)} value={value} onChangeText={onChangeText} />;
  };

/**
 * Wrapped once, at module level. Calling filled inside a render would make a new component type
 * each time, and React would remount the box and lose its text and focus.
 */
const FilledInput = filled(Input);
const FilledTextField = filled(TextField);
const FilledSearch = filled(SearchInput);
const FilledArea = filled(TextArea);
const FilledEmail = filled(EmailInput);

/**
 * A component of its own because useHelperViews is a hook. The error is a fixed string, so it
 * stays whatever is typed.
 */
function StockField() {
  const {popupDescription} = useHelperViews();
  return (
    <Field
      label="Stock"
      description="Units ready to ship"
      popupDescriptionActions={popupDescription}
      error="This field is mandatory">
      <FilledTextField placeholder="0" keyboardType="numeric" />
    </Field>
  );
}

/**
 * '1234567890' has exactly the 10 characters of its charLimit, so the counter is seen at its
 * limit, while 'Nandi' uses 5 of 20. The note sits in braces because a plain JSX attribute would
 * keep \n as two characters instead of a line break.
 */
export const InputsPanel = () => (
  <>
    <Sample title="Input: empty, filled with a cross on focus">
      <FilledInput placeholder="Listing title" accessibilityLabel="Listing title" />
      <FilledInput text="Cotton kurta" clearable accessibilityLabel="Filled title" />
    </Sample>
    <Sample title="Disabled, and a disabled password">
      <FilledInput text="ORV-20417" disabled />
      <FilledInput text="secret" disabled secureTextEntry />
    </Sample>
    <Sample title="Counter, several lines, password, rupee sign">
      <FilledInput text="1234567890" charLimit={10} accessibilityLabel="Limited" />
      <FilledInput
        text={'Packed in a box of its own.\nHandle with care.'}
        multiline
        accessibilityLabel="Note"
      />
      <FilledInput text="secret" secureTextEntry accessibilityLabel="Password" />
      <FilledInput text="1499" LeftIcon={<Text>₹ </Text>} accessibilityLabel="Price" />
    </Sample>
    <Sample title="Field with label and info icon, with description, with error">
      <StockField />
      <Field label="Brand" description="As it is printed on the product">
        <FilledTextField text="Nandi" charLimit={20} />
      </Field>
    </Sample>
    <Sample title="InputLayout, around a value">
      <InputLayout RightIcon={<ChevronDown color={OvColors.Black} />} onPress={() => {}}>
        <Text style={{flex: 1}}>Cotton</Text>
      </InputLayout>
    </Sample>
    <Sample title="SearchInput">
      <FilledSearch placeholder="Search..." />
      <FilledSearch text="kurta" accessibilityLabel="Search" />
    </Sample>
    <Sample title="TextArea">
      <FilledArea
        text="Where is my order?"
        accessibilityLabel="Reply"
        style={{height: 80, marginTop: 8}}
      />
    </Sample>
    <Sample title="EmailInput">
      <FilledEmail label="E-mail" text="asha@" error="Please enter a valid e-mail" />
    </Sample>
  </>
);
