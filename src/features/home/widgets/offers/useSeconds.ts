import {useEffect, useState} from 'react';

const now = () => Math.floor(Date.now() / 1000);

/** The time in whole seconds since 1970, told anew each second. */
export function useSeconds(): number {
  const [seconds, setSeconds] = useState(now);
  useEffect(() => {
    const timer = setInterval(() => setSeconds(now()), 1_000);
    return () => clearInterval(timer);
  }, []);
  return seconds;
}
