import {Animated, PanResponder, type PanResponderGestureState, Platform} from 'react-native';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

export const useNativeDriver = Platform.OS !== 'web';

/** More than the phone takes to start scrolling, so that a list under the finger goes first. */
const START_DISTANCE = 16;
const DISMISS_DISTANCE = 100;

const distances = ({dx, dy}: PanResponderGestureState): Record<SwipeDirection, number> => ({
  up: -dy,
  down: dy,
  left: -dx,
  right: dx,
});

/** Lets the content follow a finger in the allowed directions, and tells when it was swiped away. */
export function createSwipeAway() {
  let directions: readonly SwipeDirection[] = [];
  let onSwipedAway = () => {};
  const offset = new Animated.ValueXY();

  const swiped = (gesture: PanResponderGestureState, distance: number) => {
    const travelled = distances(gesture);
    const furthest = Math.max(...Object.values(travelled));
    return directions.some(direction => travelled[direction] === furthest && furthest > distance);
  };
  const springBack = () =>
    Animated.spring(offset, {toValue: {x: 0, y: 0}, useNativeDriver}).start();

  const {panHandlers} = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, gesture) => swiped(gesture, START_DISTANCE),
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
      if (swiped(gesture, DISMISS_DISTANCE)) onSwipedAway();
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
