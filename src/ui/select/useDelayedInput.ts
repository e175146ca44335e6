import {useEffect, useState} from 'react';
import {Debounce, type Delayed, Throttle} from './delays';

type Delay = (run: (text: string) => void, wait?: number) => Delayed<[string]>;

/** A text as typed, and the same text at a calmer pace, for what is costly to do at every key. */
export function useDelayedInput(delay: Delay, initialText = '', wait?: number) {
  const [value, showValue] = useState(initialText);
  const [delayedVal, setDelayedVal] = useState(initialText);
  const [input] = useState(() => {
    const follow = delay(setDelayedVal, wait);
    const setValue = (text: string) => {
      showValue(text);
      if (text.trim()) {
        follow(text);
      } else {
        follow.cancel();
        setDelayedVal(text);
      }
    };
    return {actions: {setValue}, cancel: follow.cancel};
  });
  useEffect(() => input.cancel, [input]);
  return [{value, delayedVal}, input.actions] as const;
}

export const useThrottledInput = (initialText?: string, wait?: number) =>
  useDelayedInput(Throttle, initialText, wait);

export const useDebouncedInput = (initialText?: string, wait?: number) =>
  useDelayedInput(Debounce, initialText, wait);
