/*
 * A themed text input in the white field frame, with optional icons, a clearing cross and a
 * character counter. useTextBox takes the props and the limit, and gives back the focus state and
 * the props for the box; the focus state then decides how the frame, the icons and the cross are
 * drawn. A touch on the frame is passed on as focus to the box. When disabled, a plain Text takes
 * the place of the TextBox inside the same frame.
 */
import {type Ref, useImperativeHandle, useRef} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Text} from '../text/Text';
import {useTheme} from '../theme/ThemeProvider';
import type {Theme} from '../theme/themes';
import {CharCounter} from './CharCounter';
import {ClearButton} from './ClearButton';
import {disabledFieldTextColor} from './disabledField';
import {drawFieldIcon, FieldLayout, type FieldLayoutProps} from './FieldLayout';
import {TextBox} from './TextBox';
import {useTextBox} from './useTextBox';

/**
 * The three omitted props have their counterparts here: style also reaches the frame, disabled
 * stands for editable, and charLimit for maxLength.
 */
export interface InputProps extends Omit<TextInputProps, 'style' | 'editable' | 'maxLength'> {
  ref?: Ref<TextInput>;
  /** The most characters taken; also shows how many there are. */
  charLimit?: number;
  /** Offers a cross that empties the box while it has the focus. */
  clearable?: boolean;
  /** Shows the value as plain text. */
  disabled?: boolean;
  /**
   * Either a node or a function that draws one from the disabled and focused state.
   */
  LeftIcon?: FieldLayoutProps['LeftIcon'];
  RightIcon?: FieldLayoutProps['RightIcon'];
  /** For the frame and the text alike. */
  style?: StyleProp<TextStyle>;
  /**
   * For the outer view, which holds both the frame and the counter.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function Input({
  ref,
  charLimit,
  clearable = false,
  disabled = false,
  LeftIcon,
  RightIcon,
  style,
  containerStyle,
  ...rest
}: InputProps) {
  const [{theme, style: styles}] = useTheme(inputStyles);
  // The frame needs the box to focus it, so the component keeps its own ref and exposes the same
  // instance through the caller's. While disabled no TextBox is mounted and both hold null.
  const input = useRef<TextInput>(null);
  // Without a dependency list this runs after each render, so the caller's ref follows when
  // disabled is switched.
  useImperativeHandle(ref, () => input.current as TextInput);
  // These are read but not taken out of rest, so TextBox still receives them as given. The
  // defaults serve the cross, the counter and the disabled text: a missing value counts as empty.
  const {value = '', multiline, numberOfLines = 1, secureTextEntry} = rest;
  // TextBox gets inputProps after rest, so where both set a prop, the one from the hook wins.
  const {focused, inputProps} = useTextBox({charLimit, ...rest});
  const state = {disabled, focused};
  // Uses the same handler as typed text. The caller hears '' and must pass it back as the value
  // for a controlled box to become empty.
  const clear = () => inputProps.onChangeText?.('');
  return (
    <View style={containerStyle}>
      <FieldLayout
        // Plain touches: a pressable would hide the text box inside it from screen readers.
        onStartShouldSetResponder={() => !disabled}
        onResponderRelease={() => input.current?.focus()}
        focused={focused}
        LeftIcon={drawFieldIcon(LeftIcon, state)}
        RightIcon={
          <>
            {clearable && focused && value !== '' && (
              <ClearButton
                color={theme.svgIcon.content.dark}
                onPress={clear}
                // It goes with the focus, and would take it along.
                tabIndex={-1}
                style={styles.clear}
              />
            )}
            {drawFieldIcon(RightIcon, state)}
          </>
        }
        style={[multiline && styles.multilineFrame, style]}>
        {disabled ? (
          <Text color={disabledFieldTextColor} numberOfLines={numberOfLines}>
            {secureTextEntry ? '•'.repeat(value.length) : value}
          </Text>
        ) : (
          <TextBox
            {...rest}
            {...inputProps}
            ref={input}
            style={[styles.input, multiline && styles.multiline, style]}
          />
        )}
      </FieldLayout>
      <CharCounter value={value} charLimit={charLimit} style={styles.counter} />
    </View>
  );
}

/**
 * The multiline height of 96 is a default, as the caller's style follows it on the frame. Android
 * would centre the text vertically without textAlignVertical.
 */
const inputStyles = (theme: Theme) =>
  StyleSheet.create({
    input: {flexGrow: 1, flexShrink: 1, minHeight: 0, color: theme.input.textActive},
    multilineFrame: {height: 96},
    multiline: {textAlignVertical: 'top', lineHeight: 20},
    clear: {marginLeft: 8},
    counter: {marginTop: 4, marginRight: 8},
  });
