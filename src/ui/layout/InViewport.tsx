import isEqual from 'fast-deep-equal';
import {type ReactNode, useContext, useEffect, useEffectEvent, useRef} from 'react';
import {type LayoutRectangle, useWindowDimensions, View} from 'react-native';
import {measureInWindow} from './measureInWindow';
import {ScrollSignalContext} from './scrollSignal';

interface Visibility {
  /** The upper edge is in the window. */
  isPartiallyVisible: boolean;
  isFullyVisible: boolean;
}

interface InViewportProps {
  /** Hears of every change. At first nothing is visible. */
  onChange: (visibility: Visibility) => void;
  disabled?: boolean;
  /** Points along the window's edges that something else covers. */
  offset?: {top?: number; left?: number};
  children?: ReactNode;
}

/** Tells when its children come into view: at once, and as a scroll view with a signal moves. */
export function InViewport({onChange, disabled = false, offset = {}, children}: InViewportProps) {
  const frame = useRef<View>(null);
  const reported = useRef<Visibility>({isPartiallyVisible: false, isFullyVisible: false});
  const window = useWindowDimensions();
  const signal = useContext(ScrollSignalContext);

  const report = useEffectEvent((place?: LayoutRectangle) => {
    if (!place || disabled) return;
    const visibility = visibilityOf(place, window, offset);
    if (isEqual(visibility, reported.current)) return;
    reported.current = visibility;
    onChange(visibility);
  });
  useEffect(() => {
    if (disabled) return;
    const check = () => void measureInWindow(frame.current).then(place => report(place));
    check();
    return signal?.listen(check);
  }, [disabled, signal]);

  return (
    <View ref={frame} collapsable={false}>
      {children}
    </View>
  );
}

function visibilityOf(
  {x, y, width, height}: LayoutRectangle,
  window: {width: number; height: number},
  {top = 0, left = 0}: {top?: number; left?: number},
): Visibility {
  const startsInside = y >= top && x >= left;
  return {
    isPartiallyVisible: startsInside && y - top <= window.height && x - left < window.width,
    isFullyVisible: startsInside && y + height <= window.height && x + width <= window.width,
  };
}
