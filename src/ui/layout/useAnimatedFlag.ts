import {useEffect, useRef, useState} from 'react';
import {Animated} from 'react-native';
import {useNativeDriver} from './nativeDriver';

interface AnimatedFlagOptions {
  /** Where it starts: without it, at the flag itself. */
  from?: boolean;
  duration?: number;
  /** Sizes can't be animated by the phone's own driver. */
  animatesSize?: boolean;
}

/** An animated value that follows a flag: 1 for true, 0 for false. */
export function useAnimatedFlag(
  flag: boolean,
  {from = flag, duration = 200, animatesSize = false}: AnimatedFlagOptions = {},
) {
  const [value] = useState(() => new Animated.Value(from ? 1 : 0));
  const shown = useRef(from);
  useEffect(() => {
    if (shown.current === flag) return;
    shown.current = flag;
    Animated.timing(value, {
      toValue: flag ? 1 : 0,
      duration,
      useNativeDriver: useNativeDriver && !animatesSize,
    }).start();
  }, [flag, value, duration, animatesSize]);
  return value;
}
