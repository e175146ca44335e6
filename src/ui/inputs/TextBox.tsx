import type {Ref} from 'react';
import {StyleSheet, TextInput, type TextInputProps} from 'react-native';
import {getFontFamily} from '../text/faces';
import {OvColors} from '../theme/colours';
import {useFieldError, useFieldName} from './FieldContext';

/** The phone's text input as all fields wear it. Its frame shows the focus. */
export function TextBox({
  accessibilityLabel,
  style,
  ...rest
}: TextInputProps & {ref?: Ref<TextInput>}) {
  const fieldName = useFieldName();
  const error = useFieldError();
  return (
    <TextInput
      placeholderTextColor={OvColors.BlackLight}
      {...error}
      {...rest}
      accessibilityLabel={accessibilityLabel ?? fieldName}
      style={[styles.box, style]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    margin: 0,
    padding: 0,
    color: OvColors.Black,
    fontFamily: getFontFamily(),
    // Browsers give no width to the outline they draw by themselves.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
