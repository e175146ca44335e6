import {useRef, useState} from 'react';
import {Platform, type TextInput} from 'react-native';

const isDigits = (text: string) => /^\d*$/.test(text);

/** A code whose digits stand each in a box of its own. */
export function useOTPBoxes(otpLength: number) {
  const [digits, setDigits] = useState<string[]>(Array(otpLength).fill(''));
  const inputs = useRef<(TextInput | null)[]>([]);
  const nextSuggested = useRef(1);

  const focus = (box: number) => inputs.current[box]?.focus();

  const type = (text: string, box: number) => {
    if (!isDigits(text)) return;
    if (text.length >= otpLength) {
      // Pasted, or suggested by the phone's keyboard.
      setDigits([...text.slice(0, otpLength)]);
      focus(otpLength - 1);
    } else if (text.length <= 1) {
      setDigits(current => current.map((digit, index) => (index === box ? text : digit)));
      if (text) focus(box + 1);
      if (text && box === 0) nextSuggested.current = 1;
    }
  };

  const pressKey = (key: string, box: number) => {
    if (key === 'Backspace') {
      if (digits[box] || box === 0) return;
      type('', box - 1);
      focus(box - 1);
    } else if (Platform.OS === 'ios' && box === 0 && isDigits(key)) {
      // An iPhone may type a suggested code into the first box, while the focus already moves on.
      if (inputs.current[0]?.isFocused()) return;
      if (nextSuggested.current >= otpLength) nextSuggested.current = 1;
      type(key, nextSuggested.current);
      nextSuggested.current += 1;
    }
  };

  const clear = () => {
    setDigits(digits.map(() => ''));
    nextSuggested.current = 1;
    focus(0);
  };

  const boxes = digits.map((value, box) => ({
    value,
    ref: (input: TextInput | null) => {
      inputs.current[box] = input;
    },
    onChangeText: (text: string) => type(text, box),
    onKeyPress: ({nativeEvent}: {nativeEvent: {key: string}}) => pressKey(nativeEvent.key, box),
  }));

  const fill = (code: string) => setDigits([...code]);

  return [
    {boxes, code: digits.join('')},
    {clear, fill},
  ] as const;
}
