import {type ReactNode, useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {Revealed} from '@/ui/layout';

/** Comes into view when it first shows, and flashes twice, so that the seller finds it. */
export function Flash({children}: {children: ReactNode}) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {toValue, duration: 250, useNativeDriver: false});
    const flashes = Animated.sequence([fade(0.2), fade(1), fade(0.2), fade(1)]);
    flashes.start();
    return () => flashes.stop();
  }, [opacity]);
  return (
    <Revealed on={opacity}>
      <Animated.View style={{opacity}}>{children}</Animated.View>
    </Revealed>
  );
}
