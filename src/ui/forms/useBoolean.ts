import {useState} from 'react';

/** A yes or no with named setters, for what a screen shows and hides. */
export function useBoolean(initial = false) {
  const [value, setValue] = useState(initial);
  const show = () => setValue(true);
  const hide = () => setValue(false);
  const toggle = () => setValue(current => !current);
  return [value, {true: show, show, false: hide, hide, toggle}] as const;
}

export const useVisibility = useBoolean;
