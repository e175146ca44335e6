import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import Svg, {Defs, LinearGradient, Rect, Stop} from 'react-native-svg';
import {useNativeDriver} from '@/ui/layout';

/** Fills its place with a band of light that passes over and over. */
export function SkeletonShimmer() {
  const [width, setWidth] = useState(100);
  const [passed] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const pass = Animated.timing(passed, {
      toValue: 1,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver,
    });
    const shimmer = Animated.loop(pass);
    shimmer.start();
    return shimmer.stop;
  }, [passed]);

  const translateX = passed.interpolate({inputRange: [0, 1], outputRange: [-width, width]});
  return (
    <View
      aria-busy
      style={styles.box}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={[StyleSheet.absoluteFill, {transform: [{translateX}]}]}>
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id="light">
              <Stop offset="0" stopColor="#E0E0E0" />
              <Stop offset="0.5" stopColor="#F5F5F5" />
              <Stop offset="1" stopColor="#E0E0E0" />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill="url(#light)" />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...StyleSheet.absoluteFill,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#DDDDDD',
  },
});
