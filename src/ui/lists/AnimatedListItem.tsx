import {type ReactNode, useEffect, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {useNativeDriver} from '../layout/nativeDriver';

interface AnimatedListItemProps {
  /** The item's position in the list. */
  index: number;
  children: ReactNode;
}

/** Lets an item rise into place when it first shows, a little after the one before it. */
export function AnimatedListItem({index, children}: AnimatedListItemProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rise = Animated.timing(progress, {
      toValue: 1,
      duration: 200,
      delay: Math.max(0, (index % 10) * 200 - 100),
      easing: Easing.out(Easing.ease),
      useNativeDriver,
    });
    rise.start();
    return () => rise.stop();
  }, [progress, index]);

  const opacity = progress.interpolate({inputRange: [0, 0.5, 1], outputRange: [0, 1, 1]});
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [30, 0]});
  return <Animated.View style={{opacity, transform: [{translateY}]}}>{children}</Animated.View>;
}
