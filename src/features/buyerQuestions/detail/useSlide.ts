import {useState} from 'react';
import {Animated} from 'react-native';
import {useNativeDriver} from '@/ui/layout';

const DISTANCE = 120;

/** Lets what comes next slide in from its side: `slide(1)` from the right, `slide(-1)` from the left. */
export function useSlide() {
  const [place] = useState(() => new Animated.Value(0));
  const slide = (side: 1 | -1) => {
    place.setValue(side);
    Animated.timing(place, {toValue: 0, duration: 300, useNativeDriver}).start();
  };
  const style = {
    opacity: place.interpolate({inputRange: [-1, 0, 1], outputRange: [0, 1, 0]}),
    transform: [{translateX: Animated.multiply(place, DISTANCE)}],
  };
  return [style, slide] as const;
}
