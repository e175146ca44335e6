import {useState} from 'react';

/**
 * The text in a search field, `value`, and the search in force, `finalVal`: results stay while the
 * seller edits. `finalVal` is empty exactly while nothing is searched for.
 */
export function useSearch(initial = '') {
  const [value, setValue] = useState(initial);
  const [finalVal, setFinalVal] = useState(initial);
  const actions = {
    change(text: string) {
      setValue(text);
      if (!text.trim()) setFinalVal('');
    },
    submit(text = value) {
      setValue(text);
      setFinalVal(text);
    },
  };
  return [{value, finalVal}, actions] as const;
}
