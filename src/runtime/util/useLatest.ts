import {useInsertionEffect, useRef} from 'react';

/** What a screen gave at its last drawing, for functions that outlive that drawing. */
export function useLatest<Value>(value: Value): {readonly current: Value} {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
