import {useEffect, useState} from 'react';

/** Seconds left, down to 0, and how to start again. */
export function useCountdown(seconds: number) {
  const [left, setLeft] = useState(seconds);
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setLeft(current => current - 1), 1_000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return [left, () => setLeft(seconds)] as const;
}
