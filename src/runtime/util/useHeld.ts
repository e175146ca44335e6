import {useState} from 'react';

/** The value, or the last one that there was: what is on screen stays until another comes. */
export function useHeld<Value>(value: Value | null | undefined): Value | null | undefined {
  const [held, setHeld] = useState({value});
  if (value != null && value !== held.value) setHeld({value});
  return value ?? held.value;
}
