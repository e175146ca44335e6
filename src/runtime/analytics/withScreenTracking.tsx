import {type ComponentType, useCallback, useRef} from 'react';
import {moEngage} from '@/platform/moengage';
import {type PageTracker} from './PageTracker';
import {type FocusEvents, usePageDuration} from './usePageDuration';

/** Given to every tracked screen; it calls this once, when it first shows. */
export interface ScreenTracking {
  registerPageEv(tracker: PageTracker): void;
}

/** Reports that a screen was opened and, when it closes, how long it was in view. */
export function withScreenTracking<Props extends object>(
  Screen: ComponentType<Props & ScreenTracking>,
) {
  function TrackedScreen(props: Props & {navigation?: FocusEvents}) {
    const tracker = useRef<PageTracker>(undefined);

    usePageDuration(({duration}) => {
      if (!tracker.current) return;
      const {screenName, page} = tracker.current.getInfo();
      const attributes = {durationInSec: Math.trunc(duration / 1000)};
      moEngage.track(`${screenName}_${page}_View`, attributes, true);
    }, props.navigation);

    // Effects of the screen depend on it: a new one would report the opening again.
    const registerPageEv = useCallback((registered: PageTracker) => {
      tracker.current = registered;
      registered.init();
    }, []);
    return <Screen {...props} registerPageEv={registerPageEv} />;
  }
  TrackedScreen.displayName = `withScreenTracking(${Screen.displayName || Screen.name || 'Component'})`;
  return TrackedScreen;
}
