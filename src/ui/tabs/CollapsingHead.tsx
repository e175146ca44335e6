import {
  createContext,
  type ReactNode,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import {type Collapse, createCollapse} from './collapse';

interface Place {
  collapse: Collapse;
  /** Taken at the content's start by what lies over it. */
  room: number;
  /** So high, a short content can push the head out, too. */
  minHeight: number;
}

const PlaceContext = createContext<Place | undefined>(undefined);

/** Of several contents in one place, only the one in view moves the head. */
export const InViewContext = createContext(true);

interface CollapsingHeadProps {
  head: ReactNode;
  /** Scrolls by itself, with what `useCollapsingScroll` gives. */
  children: ReactNode;
}

/** A head that leaves and comes back with the start of the content below it. */
export function CollapsingHead({head, children}: CollapsingHeadProps) {
  const [collapse] = useState(createCollapse);
  const [headHeight, setHeadHeight] = useState(0);
  const [frameHeight, setFrameHeight] = useState(0);
  return (
    <View
      style={styles.frame}
      onLayout={({nativeEvent}) => setFrameHeight(nativeEvent.layout.height)}>
      <Animated.View
        {...collapse.drags}
        onFocus={collapse.showWhatHasFocus}
        onLayout={({nativeEvent: {layout}}) => {
          collapse.setHeadHeight(layout.height);
          setHeadHeight(layout.height);
        }}
        style={[styles.above, {transform: [{translateY: collapse.shift}]}]}>
        {head}
      </Animated.View>
      <PlaceContext value={{collapse, room: headHeight, minHeight: frameHeight + headHeight}}>
        {children}
      </PlaceContext>
    </View>
  );
}

interface PinnedProps {
  children: ReactNode;
  /** For `BelowPinned`, around the content that it lies over. */
  onHeight: (height: number) => void;
}

/** Follows the head, and stays in view when that has left. */
export function Pinned({children, onHeight}: PinnedProps) {
  const {collapse, room} = useContext(PlaceContext)!;
  return (
    <Animated.View
      {...collapse.drags}
      onLayout={({nativeEvent}) => onHeight(nativeEvent.layout.height)}
      style={[styles.above, {top: room, transform: [{translateY: collapse.shift}]}]}>
      {children}
    </Animated.View>
  );
}

export function BelowPinned({height, children}: {height: number; children: ReactNode}) {
  const place = useContext(PlaceContext)!;
  return <PlaceContext value={{...place, room: place.room + height}}>{children}</PlaceContext>;
}

/** A bar that stays in view above a content that scrolls. */
export function PinnedBar({bar, children}: {bar: ReactNode; children: ReactNode}) {
  const [height, setHeight] = useState(0);
  return (
    <>
      <Pinned onHeight={setHeight}>{bar}</Pinned>
      <BelowPinned height={height}>{children}</BelowPinned>
    </>
  );
}

/** A list or a scrolling view. */
interface Scrollable {
  scrollToOffset?: (to: {offset: number; animated: boolean}) => void;
  scrollTo?: (to: {y: number; animated: boolean}) => void;
}

/** For the list or scrolling view below such a head: `<ScrollView {...useCollapsingScroll()}>`. */
export function useCollapsingScroll() {
  const place = useContext(PlaceContext);
  const isInView = useContext(InViewContext);
  const content = useRef<Scrollable>(null);
  const scrolled = useRef(0);

  const scrollTo = (y: number, animated = false) => {
    content.current?.scrollToOffset?.({offset: y, animated});
    content.current?.scrollTo?.({y, animated});
  };
  /** What comes into view keeps its place, and leaves a head out that it has found so. */
  const arrive = () => {
    if (!place || !isInView) return;
    const hidden = place.collapse.getHidden();
    place.collapse.begin(scrollTo);
    if (scrolled.current >= hidden) place.collapse.follow(scrolled.current);
    else scrollTo(hidden);
  };
  const comeIntoView = useEffectEvent(arrive);
  useLayoutEffect(() => comeIntoView(), [isInView]);

  return (
    place && {
      ref: (view: Scrollable | null) => void (content.current = view),
      contentContainerStyle: {paddingTop: place.room, minHeight: place.minHeight},
      progressViewOffset: place.room,
      scrollEventThrottle: 16,
      // A new content is too short at first to be scrolled.
      onContentSizeChange: arrive,
      onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
        // Pulled beyond its start, it has not been scrolled.
        scrolled.current = Math.max(0, nativeEvent.contentOffset.y);
        if (isInView) place.collapse.follow(scrolled.current);
      },
    }
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden'},
  above: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1},
});
