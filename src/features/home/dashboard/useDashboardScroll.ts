/*
 * Ties one scroll view to three things: the kept place, the header colour and the signal that the
 * widgets may have moved. The caller spreads `props` on the scroll view; without the `ref` in it
 * neither the way back nor `scrollToTop` has any effect.
 */
import {useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView} from 'react-native';
import {createScrollSignal} from '@/ui/layout';
import {useHeaderColour} from './useHeaderColour';
import {useKeptPlace} from './useKeptPlace';

/** What goes along with the seller's scrolling. */
export function useDashboardScroll() {
  const ref = useRef<ScrollView>(null);
  // Passed as an initializer, so one signal lasts as long as the screen.
  const [signal] = useState(createScrollSignal);
  const place = useKeptPlace(ref);
  const headerColour = useHeaderColour();

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {y} = nativeEvent.contentOffset;
    // Ignored while the seller is still being taken back, so positions on the way do not replace
    // the goal.
    place.keep(y);
    headerColour.follow(y);
    signal.send();
  };
  const onContentSizeChange = () => {
    place.goOn();
    // What failed above lets others come into view.
    signal.send();
  };

  return [
    {
      signal,
      isReturning: place.isReturning,
      props: {
        ref,
        onScroll,
        onContentSizeChange,
        onTouchStart: place.stop,
        scrollEventThrottle: 16,
      },
    },
    {endHeaderAt: headerColour.endAt, scrollToTop: () => ref.current?.scrollTo({y: 0})},
  ] as const;
}
