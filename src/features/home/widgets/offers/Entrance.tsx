import {type ReactNode, useEffect, useState} from 'react';
import {Animated, useWindowDimensions} from 'react-native';
import {useNativeDriver} from '@/ui/layout';

interface EntranceProps {
  /** -1 from the left, 1 from the right, 0 at once. */
  from: number;
  children: ReactNode;
}

/** Its content slides in when it is first shown. */
export function Entrance({from, children}: EntranceProps) {
  const {width} = useWindowDimensions();
  const [way] = useState(() => new Animated.Value(from));
  useEffect(() => {
    Animated.timing(way, {toValue: 0, duration: 400, useNativeDriver}).start();
  }, [way]);
  const look = {
    opacity: way.interpolate({inputRange: [-1, 0, 1], outputRange: [0, 1, 0]}),
    transform: [{translateX: Animated.multiply(way, width)}],
  };
  return <Animated.View style={look}>{children}</Animated.View>;
}
