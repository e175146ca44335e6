import {useEffect, useState} from 'react';
import {afterInteractions} from '@/platform/idle';

/** As many widgets fill the screen of a phone. */
const AT_FIRST = 2;
/** A slow widget holds the others back no longer than that. */
const PATIENCE = 1_000;

/**
 * Which widgets are drawn. Those that the seller sees come first; once one of them stands, the
 * others follow from above, each when the app has nothing else to do. What is drawn stays, also
 * when another one comes in above it: the seller may have opened something there.
 */
export function useDrawn(all: readonly string[], {atOnce}: {atOnce: boolean}) {
  const [drawn, setDrawn] = useState(() => (atOnce ? all : all.slice(0, AT_FIRST)));
  const [isOpen, setOpen] = useState(atOnce);
  const next = all.find(name => !drawn.includes(name));

  useEffect(() => {
    const timer = setTimeout(() => setOpen(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isOpen || next === undefined) return;
    let isCurrent = true;
    void afterInteractions().then(() => isCurrent && setDrawn(known => [...known, next]));
    return () => void (isCurrent = false);
  }, [isOpen, next]);

  const [goOn] = useState(() => () => setOpen(true));
  return [{drawn, isComplete: next === undefined}, {goOn}] as const;
}
