import type {ReactNode, Ref} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import {CharCounter} from './CharCounter';
import {FieldFrame} from './FieldFrame';
import {TextBox} from './TextBox';
import {useTextBox} from './useTextBox';

export interface TextFieldProps extends Omit<TextInputProps, 'maxLength' | 'style'> {
  ref?: Ref<TextInput>;
  LeftIcon?: ReactNode;
  RightIcon?: ReactNode;
  /** The most characters taken; also shows how many there are. */
  charLimit?: number;
  height?: number;
  /** For the text. */
  style?: StyleProp<TextStyle>;
}

/** The grey text box of forms. */
export function TextField({
  LeftIcon,
  RightIcon,
  charLimit,
  height,
  style,
  ...rest
}: TextFieldProps) {
  const {focused, inputProps} = useTextBox({charLimit, ...rest});
  return (
    <>
      <FieldFrame tone="grey" focused={focused} style={height !== undefined && {height}}>
        {LeftIcon}
        <TextBox
          {...rest}
          {...inputProps}
          style={[styles.input, rest.multiline && styles.lines, style]}
        />
        {RightIcon}
      </FieldFrame>
      <CharCounter value={rest.value} charLimit={charLimit} style={styles.counter} />
    </>
  );
}

const styles = StyleSheet.create({
  // A browser's input is else never narrower than some twenty letters, and pushes the icons out.
  input: {flex: 1, minWidth: 0, backgroundColor: 'transparent'},
  lines: {alignSelf: 'stretch', textAlignVertical: 'top'},
  counter: {marginTop: 8},
});
