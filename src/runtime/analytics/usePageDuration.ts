import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

/** The part of a screen's navigation that tells whether another screen covers it. */
export interface FocusEvents {
  addListener?(event: 'focus' | 'blur', listener: () => void): () => void;
}

/** Adds up pauses; one that has not ended does not count. */
function pauses() {
  let since: number | undefined;
  let total = 0;
  return {
    begin: () => void (since = Date.now()),
    end() {
      if (since !== undefined) total += Date.now() - since;
      since = undefined;
    },
    total: () => total,
  };
}

/** Begins to measure how long a screen is in view; the result ends it and tells the milliseconds. */
function measureView(navigation?: FocusEvents): () => number {
  const startedAt = Date.now();
  const inBackground = pauses();
  const covered = pauses();

  const appState = AppState.addEventListener('change', state =>
    state === 'active' ? inBackground.end() : inBackground.begin(),
  );
  // From the first of these events on, they alone tell whether the screen is in view.
  const follow = (change: () => void) => () => {
    appState.remove();
    change();
  };
  const stopBlur = navigation?.addListener?.('blur', follow(covered.begin));
  const stopFocus = navigation?.addListener?.('focus', follow(covered.end));

  return () => {
    appState.remove();
    stopBlur?.();
    stopFocus?.();
    return Date.now() - startedAt - inBackground.total() - covered.total();
  };
}

/** Tells, when the screen closes, for how many milliseconds it was in view. */
export function usePageDuration(
  onEnd: (view: {duration: number}) => void,
  navigation?: FocusEvents,
): void {
  const begin = useEffectEvent(() => measureView(navigation));
  const report = useEffectEvent(onEnd);
  useEffect(() => {
    const end = begin();
    return () => report({duration: end()});
  }, []);
}
