import {useState} from 'react';
import type {TextInputProps} from 'react-native';
import {useFieldName} from './FieldName';

interface TextBoxProps extends Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'accessibilityLabel'
> {
  charLimit?: number;
}

/** What the text boxes have in common: the limit, the focus, and a name for the screen reader. */
export function useTextBox({
  value,
  charLimit,
  onChangeText,
  onFocus,
  onBlur,
  accessibilityLabel,
}: TextBoxProps) {
  const [focused, setFocused] = useState(false);
  const fieldName = useFieldName();
  // A stored value may be over the limit already: then it can only be shortened.
  const longest = charLimit === undefined ? undefined : Math.max(charLimit, value?.length ?? 0);

  const inputProps: TextInputProps = {
    value,
    maxLength: longest,
    accessibilityLabel: accessibilityLabel ?? fieldName,
    onChangeText(text) {
      const fits = charLimit === undefined || text.length <= charLimit;
      if (fits || text.length < (value?.length ?? 0)) {
        onChangeText?.(text);
      }
    },
    onFocus(event) {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur(event) {
      setFocused(false);
      onBlur?.(event);
    },
  };
  return {focused, inputProps};
}
