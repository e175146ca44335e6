import {type ReactNode, useEffect, useState} from 'react';
import {Animated} from 'react-native';

/** Flashes its content twice when it first shows, so that the seller finds it. */
export function Flash({children}: {children: ReactNode}) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {toValue, duration: 250, useNativeDriver: false});
    const flashes = Animated.sequence([fade(0.2), fade(1), fade(0.2), fade(1)]);
    flashes.start();
    return () => flashes.stop();
  }, [opacity]);
  return <Animated.View style={{opacity}}>{children}</Animated.View>;
}
