import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useAppState} from '@/runtime/util';

const TICK = 16;
const DURATION = 30_000;

export interface StoryClock {
  isPaused: boolean;
  /** The story has been shown long enough. */
  onEnd: () => void;
}

/**
 * How much of one story has been shown, in percent. After a pause it is shown for its full time again,
 * and goes on where it was after the seller was in another app.
 */
export function useStoryClock({isPaused, onEnd}: StoryClock): number {
  const [progress, setProgress] = useState(0);
  const shownFor = useRef(0);
  const isActive = useAppState() === 'active';
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (isPaused) shownFor.current = 0;
    if (isPaused || !isActive) return;
    const start = performance.now() - shownFor.current;
    const timer = setInterval(() => {
      shownFor.current = performance.now() - start;
      const percent = Math.floor((100 * shownFor.current) / DURATION);
      setProgress(shown => Math.min(100, Math.max(shown, percent)));
      if (percent < 100) return;
      clearInterval(timer);
      end();
    }, TICK);
    return () => clearInterval(timer);
  }, [isPaused, isActive]);

  return progress;
}
