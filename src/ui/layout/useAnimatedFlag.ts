import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated} from 'react-native';
import {useNativeDriver} from './nativeDriver';

interface AnimatedFlagOptions {
  /** Where it starts: without it, at the flag itself. */
  from?: boolean;
  duration?: number;
  /** Sizes can't be animated by the phone's own driver. */
  animatesSize?: boolean;
  /** The value has arrived; not called when the flag turned back on the way. */
  onArrive?: (flag: boolean) => void;
}

/** An animated value that follows a flag: 1 for true, 0 for false. */
export function useAnimatedFlag(
  flag: boolean,
  {from = flag, duration = 200, animatesSize = false, onArrive}: AnimatedFlagOptions = {},
) {
  const [value] = useState(() => new Animated.Value(from ? 1 : 0));
  const shown = useRef(from);
  const arrive = useEffectEvent(() => onArrive?.(flag));
  useEffect(() => {
    if (shown.current === flag) return;
    shown.current = flag;
    const motion = Animated.timing(value, {
      toValue: flag ? 1 : 0,
      duration,
      useNativeDriver: useNativeDriver && !animatesSize,
    });
    motion.start(({finished}) => finished && arrive());
  }, [flag, value, duration, animatesSize]);
  return value;
}
