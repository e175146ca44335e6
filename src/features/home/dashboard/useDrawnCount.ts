import {useEffect, useState} from 'react';
import {afterInteractions} from '@/platform/idle';

/** As many widgets fill the screen of a phone. */
const AT_FIRST = 2;
/** A slow widget holds the others back no longer than that. */
const PATIENCE = 1_000;

/**
 * How many widgets are drawn. Those that the seller sees come first; once one of them stands, the
 * others follow from above, each when the app has nothing else to do.
 */
export function useDrawnCount(all: number, {atOnce}: {atOnce: boolean}) {
  const [drawn, setDrawn] = useState(atOnce ? all : AT_FIRST);
  const [isOpen, setOpen] = useState(atOnce);

  useEffect(() => {
    const timer = setTimeout(() => setOpen(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isOpen || drawn >= all) return;
    let isCurrent = true;
    void afterInteractions().then(() => isCurrent && setDrawn(drawn + 1));
    return () => void (isCurrent = false);
  }, [isOpen, drawn, all]);

  const [goOn] = useState(() => () => setOpen(true));
  return [drawn, {goOn}] as const;
}
