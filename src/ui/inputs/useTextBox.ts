import {useState} from 'react';
import type {TextInputProps} from 'react-native';

interface TextBoxProps extends Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'onFocus' | 'onBlur'
> {
  charLimit?: number;
}

/** Holds a text box to its limit and knows whether it has the focus. */
export function useTextBox({value, charLimit, onChangeText, onFocus, onBlur}: TextBoxProps) {
  const [focused, setFocused] = useState(false);
  // A stored value may be over the limit already: then it can only be shortened.
  const longest = charLimit === undefined ? undefined : Math.max(charLimit, value?.length ?? 0);

  const inputProps: TextInputProps = {
    value,
    maxLength: longest,
    onChangeText(text) {
      const fits = charLimit === undefined || text.length <= charLimit;
      if (fits || text.length < (value?.length ?? 0)) onChangeText?.(text);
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
