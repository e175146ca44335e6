import {useEffect, useState} from 'react';

/** A value that changes at every key, as it is once the typing pauses. */
export function useSettled<Value>(value: Value, wait = 500): Value {
  const [settled, settle] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => settle(value), wait);
    return () => clearTimeout(timer);
  }, [value, wait]);
  return settled;
}
