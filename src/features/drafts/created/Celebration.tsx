import {useEffect} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import {OvColors} from '@/ui/theme';

const colours = [OvColors.Blue, OvColors.YellowBrand, OvColors.Meadow, OvColors.Coral];

/** Where each begins across the screen, and how long after the first it falls. */
const pieces = Array.from({length: 16}, (_, index) => ({
  across: ((index * 7) % 16) / 16,
  lag: ((index * 5) % 16) / 16,
  colour: colours[index % colours.length],
}));

/** Coloured paper that keeps falling over a success. It takes no touches, and says nothing. */
export function Celebration() {
  const isStill = useReducedMotion();
  const time = useSharedValue(0);
  useEffect(() => {
    if (isStill) return;
    time.set(withRepeat(withTiming(1, {duration: 4000, easing: Easing.linear}), -1));
    return () => cancelAnimation(time);
  }, [isStill, time]);
  return isStill ? null : (
    <View pointerEvents="none" aria-hidden style={styles.sky}>
      {pieces.map(piece => (
        <Piece key={piece.across} {...piece} time={time} />
      ))}
    </View>
  );
}

interface PieceProps {
  across: number;
  lag: number;
  colour: string;
  time: SharedValue<number>;
}

function Piece({across, lag, colour, time}: PieceProps) {
  const {width, height} = useWindowDimensions();
  const falling = useAnimatedStyle(() => {
    const way = (time.get() + lag) % 1;
    return {
      opacity: 1 - way,
      transform: [{translateY: way * height * 0.7}, {rotate: `${way * 720}deg`}],
    };
  });
  return (
    <Animated.View
      style={[styles.piece, {left: across * width, backgroundColor: colour}, falling]}
    />
  );
}

const styles = StyleSheet.create({
  sky: {...StyleSheet.absoluteFill, top: 56, bottom: 100, overflow: 'hidden'},
  piece: {position: 'absolute', width: 8, height: 12, borderRadius: 1},
});
