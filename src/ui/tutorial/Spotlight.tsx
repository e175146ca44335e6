/*
 * Draws one path over the window: a dark rectangle with a hole where the frame is. A new frame
 * becomes the target of a move, the effect runs `progress` from 0 to 1, and the path is
 * interpolated between the two places.
 */
import {type ComponentProps, useEffect, useState} from 'react';
import {Animated, type LayoutRectangle, StyleSheet, useWindowDimensions} from 'react-native';
import Svg, {Path} from 'react-native-svg';

/** What is animated gets `collapsable` from the platform, which a browser's path doesn't know. */
const AnimatedPath = Animated.createAnimatedComponent(
  ({collapsable: _, ...rest}: ComponentProps<typeof Path> & {collapsable?: boolean}) => (
    <Path {...rest} />
  ),
);

interface SpotlightProps {
  frame: LayoutRectangle;
}

/** Dims the window around a frame, and moves on when the frame does. */
export function Spotlight({frame}: SpotlightProps) {
  const {width, height} = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(1));
  const [move, setMove] = useState({from: frame, to: frame});
  // Set during render, so React renders again before it shows anything. Frames are compared by
  // identity: the caller must pass the same object while the place is unchanged, or the motion
  // starts over. `TourOverlay` sees to that with `isEqual`.
  if (move.to !== frame) setMove({from: move.to, to: frame});
  useEffect(() => {
    progress.setValue(0);
    const motion = Animated.timing(progress, {toValue: 1, duration: 200, useNativeDriver: false});
    motion.start();
    return () => motion.stop();
  }, [progress, move]);

  // The window's outline, then the frame's; with `evenodd` the inner one is a hole. In a window of
  // 400 by 800, a frame at 10, 20 of 100 by 50 gives "M0 0H400V800H0ZM10 20H110V70H10Z". A frame
  // of no size leaves everything dim.
  const around = ({x, y, width: wide, height: high}: LayoutRectangle) =>
    `M0 0H${width}V${height}H0ZM${x} ${y}H${x + wide}V${y + high}H${x}Z`;
  // Animated blends the numbers inside the two texts, which must therefore have the same form.
  // Halfway between 10 and 30 it writes 20.
  const d = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [around(move.from), around(move.to)],
  });
  return (
    <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
      <AnimatedPath d={d} fill="rgba(0,0,0,0.7)" fillRule="evenodd" />
    </Svg>
  );
}
