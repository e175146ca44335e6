import {Animated, PanResponder, type PanResponderGestureState} from 'react-native';
import {isContentScrolled} from './isContentScrolled';
import {useNativeDriver} from '../layout/nativeDriver';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

/** More than the phone takes to start scrolling, so that a list under the finger goes first. */
const START_DISTANCE = 16;
const DISMISS_DISTANCE = 100;

/** How far a quick swipe still counts after the finger has left, in milliseconds. */
const MOMENTUM = 200;

/** Points from where the finger went down, `ahead` milliseconds from now. */
function distances(gesture: PanResponderGestureState, ahead = 0): Record<SwipeDirection, number> {
  const right = gesture.dx + gesture.vx * ahead;
  const down = gesture.dy + gesture.vy * ahead;
  return {up: -down, down, left: -right, right};
}

/** Lets the content follow a finger in the allowed directions, and tells when it was swiped away. */
export function createSwipeAway() {
  let directions: readonly SwipeDirection[] = [];
  let onSwipedAway = () => {};
  const offset = new Animated.ValueXY();

  const swiped = (travelled: Record<SwipeDirection, number>, distance: number) => {
    const furthest = Math.max(...Object.values(travelled));
    return directions.some(direction => travelled[direction] === furthest && furthest > distance);
  };
  const springBack = () =>
    Animated.spring(offset, {toValue: {x: 0, y: 0}, useNativeDriver}).start();

  const {panHandlers} = PanResponder.create({
    onMoveShouldSetPanResponder: (event, gesture) =>
      swiped(distances(gesture), START_DISTANCE) && !isContentScrolled(event),
    onPanResponderMove(_event, gesture) {
      const {up, down, left, right} = distances(gesture);
      const along = (direction: SwipeDirection, distance: number) =>
        directions.includes(direction) ? Math.max(distance, 0) : 0;
      offset.setValue({
        x: along('right', right) - along('left', left),
        y: along('down', down) - along('up', up),
      });
    },
    onPanResponderRelease(_event, gesture) {
      if (swiped(distances(gesture, MOMENTUM), DISMISS_DISTANCE)) onSwipedAway();
      // Stopped again when the owner does close it.
      springBack();
    },
    onPanResponderTerminate: springBack,
  });

  return {
    offset,
    panHandlers,
    listen(to: readonly SwipeDirection[], listener: () => void) {
      directions = to;
      onSwipedAway = listener;
    },
  };
}
