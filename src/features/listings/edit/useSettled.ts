import {useEffect, useState} from 'react';

const PAUSE = 500;

/** A value that changes at every key, as it is once the typing pauses. */
export function useSettled<Value>(value: Value): Value {
  const [settled, settle] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => settle(value), PAUSE);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}
