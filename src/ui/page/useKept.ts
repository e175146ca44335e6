import {useEffect, useRef, useState} from 'react';
import {unsavedWork} from '@/runtime/stores';

/** What the seller was writing under this name when they were last called away from it. */
export function useKept<Work>(name: string): Work | undefined {
  const [kept] = useState(() => unsavedWork.of(name));
  return kept === undefined ? undefined : (JSON.parse(kept) as Work);
}

/**
 * For a form that stands over a record: since when it holds what was never sent. Nothing any more once that
 * is sent, given up or outdated. `isHeld`: whether there is anything unsent; missing while the form loads.
 */
export function useKeptSince(name: string, isHeld?: boolean): number | undefined {
  const [since, setSince] = useState(() => unsavedWork.timeOf(name));
  if (since !== undefined && isHeld === false) setSince(undefined);
  return since;
}

/**
 * Keeps what is being written until it has an end, whatever closes it: for a drawer that is tapped away.
 * What has a screen takes `useUnsaved`.
 */
export function useKeeping(name: string, work: unknown) {
  const written = work === undefined ? undefined : JSON.stringify(work);
  // A form that is still loading has not begun with what is kept for it.
  const hasBegun = useRef(false);
  useEffect(() => {
    if (written !== undefined) unsavedWork.keep(name, written);
    else if (hasBegun.current) unsavedWork.forget(name);
    hasBegun.current ||= written !== undefined;
  }, [name, written]);
  return {
    written,
    /** Not any more once it is where it belongs, though the screen may still show it. */
    isKept: () => unsavedWork.of(name) !== undefined,
    forget: () => unsavedWork.forget(name),
  };
}
