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
  const [headHeight, setHeadHeight] = useState<number>();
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
      <Below height={headHeight}>
        {room => (
          <PlaceContext value={{collapse, room, minHeight: frameHeight + room}}>
            {children}
          </PlaceContext>
        )}
      </Below>
    </View>
  );
}

interface BelowProps {
  /** Of what lies over the start of the content; missing until it is measured. */
  height: number | undefined;
  children: (room: number) => ReactNode;
}

/** Unseen until its place is known, or it would be seen to jump there. */
const Below = ({height, children}: BelowProps) => (
  <View style={[styles.below, height === undefined && styles.unseen]}>{children(height ?? 0)}</View>
);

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

interface BelowPinnedProps {
  /** Missing until it is measured. */
  height: number | undefined;
  children: ReactNode;
}

export function BelowPinned({height, children}: BelowPinnedProps) {
  const place = useContext(PlaceContext)!;
  return (
    <Below height={height}>
      {room => <PlaceContext value={{...place, room: place.room + room}}>{children}</PlaceContext>}
    </Below>
  );
}

/** A bar that stays in view above a content that scrolls. */
export function PinnedBar({bar, children}: {bar: ReactNode; children: ReactNode}) {
  const [height, setHeight] = useState<number>();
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
  below: {flex: 1},
  unseen: {opacity: 0},
  above: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1},
});
