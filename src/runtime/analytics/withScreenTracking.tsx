import {type ComponentType, useEffectEvent, useLayoutEffect} from 'react';
import {moEngage} from '@/platform/moengage';
import {type PageTracker} from './PageTracker';
import {type FocusEvents, usePageDuration} from './usePageDuration';

/** Reports as `page` that the screen was opened and, when it closes, how long it was in view. */
export function useScreenTracking(page: PageTracker, navigation?: FocusEvents): void {
  const open = useEffectEvent(() => page.init());
  // Ahead of what the screen itself reports as it opens.
  useLayoutEffect(() => open(), []);

  usePageDuration(({duration}) => {
    const {screenName, page: pageName} = page.getInfo();
    const attributes = {durationInSec: Math.trunc(duration / 1000)};
    moEngage.track(`${screenName}_${pageName}_View`, attributes, true);
  }, navigation);
}

/** `useScreenTracking` around a screen that is always the same page. */
export function withScreenTracking<Props extends object>(
  Screen: ComponentType<Props>,
  page: PageTracker,
) {
  function TrackedScreen(props: Props & {navigation?: FocusEvents}) {
    useScreenTracking(page, props.navigation);
    return <Screen {...props} />;
  }
  TrackedScreen.displayName = `withScreenTracking(${Screen.displayName || Screen.name || 'Component'})`;
  return TrackedScreen;
}
