import {type ReactNode} from 'react';
import {Animated} from 'react-native';
import {useAnimatedFlag} from '../layout/useAnimatedFlag';

/** After it the card can be taken out of its list. */
export const LEAVE_TIME = 500;

/** Slides its card out to the right, where it fades. */
export function LeavingCard({isLeaving, children}: {isLeaving: boolean; children: ReactNode}) {
  const way = useAnimatedFlag(isLeaving, {duration: LEAVE_TIME});
  const translateX = way.interpolate({inputRange: [0, 1], outputRange: [0, 100]});
  const opacity = way.interpolate({
    inputRange: [0, 0.75, 1],
    outputRange: [1, 0.1, 0],
    extrapolate: 'clamp',
  });
  return <Animated.View style={{opacity, transform: [{translateX}]}}>{children}</Animated.View>;
}
