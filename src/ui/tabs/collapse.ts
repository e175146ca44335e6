import {Animated, PanResponder} from 'react-native';

type ScrollTo = (y: number, animated?: boolean) => void;

/** More than a press moves. */
const START_DISTANCE = 8;

/** How far a flick carries on after the finger has left, in milliseconds at its last speed. */
const MOMENTUM = 400;

/** What a head shares with the content in view: how far that is scrolled, and so itself pushed out. */
export function createCollapse() {
  const hidden = new Animated.Value(0);
  let headHeight = 0;
  let scrolled = 0;
  let scrollTo: ScrollTo = () => {};
  const getHidden = () => Math.min(scrolled, headHeight);

  let start = 0;
  const drag = (way: number, animated?: boolean) => scrollTo(Math.max(0, start - way), animated);
  const {panHandlers} = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_event, {dx, dy}) =>
      Math.abs(dy) > Math.max(START_DISTANCE, Math.abs(dx)),
    onPanResponderGrant() {
      start = scrolled;
    },
    onPanResponderMove: (_event, {dy}) => drag(dy),
    onPanResponderRelease: (_event, {dy, vy}) => drag(dy + vy * MOMENTUM, true),
  });

  return {
    shift: Animated.multiply(hidden, -1),
    getHidden,
    setHeadHeight(height: number) {
      headHeight = height;
      hidden.setValue(getHidden());
    },
    /** Another content is in view. */
    begin(scroll: ScrollTo) {
      scrollTo = scroll;
    },
    follow(y: number) {
      scrolled = y;
      hidden.setValue(getHidden());
    },
    /** For what lies over the content: a finger or a wheel on it moves the content all the same. */
    drags: {
      ...panHandlers,
      onWheel: ({deltaY}: {deltaY: number}) => scrollTo(Math.max(0, scrolled + deltaY)),
    },
    /** Brings the head back for whoever comes to it by the Tab key. */
    showWhatHasFocus({target}: {target: unknown}) {
      const {matches} = target as Partial<Element>;
      if (matches?.call(target, ':focus-visible')) scrollTo(0);
    },
  };
}

export type Collapse = ReturnType<typeof createCollapse>;
