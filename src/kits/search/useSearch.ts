import {useState} from 'react';

/**
 * The text in a search field, `value`, and the search in force, `finalVal`: results stay while the
 * seller edits. `finalVal` is empty exactly while nothing is searched for. `attempt` is another one when the
 * same is searched for again.
 */
export function useSearch(initial = '') {
  const [value, setValue] = useState(initial);
  const [finalVal, setFinalVal] = useState(initial);
  const [attempt, setAttempt] = useState(1);
  const actions = {
    change(text: string) {
      setValue(text);
      if (!text.trim()) setFinalVal('');
    },
    submit(text = value) {
      // Keyboards put a blank after what they complete, and no id has one.
      const wanted = text.trim();
      setValue(wanted);
      setFinalVal(wanted);
      if (wanted === finalVal) setAttempt(attempt + 1);
    },
  };
  return [{value, finalVal, attempt}, actions] as const;
}
