import {type ComponentType, useEffect, useState} from 'react';
import {Animated, type DimensionValue, StyleSheet, View} from 'react-native';
import {useNativeDriver} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

export type CaptureType = 'barcode' | 'isbn';

interface LineProps {
  /** Of the frame that the line runs in. */
  height: number;
}

/** Goes from 0 to 1 and back, without end. */
function useSwing(duration: number) {
  const [swing] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(swing, {toValue, duration, useNativeDriver, isInteraction: false});
    const motion = Animated.loop(Animated.sequence([to(1), to(0)]));
    motion.start();
    return () => motion.stop();
  }, [swing, duration]);
  return swing;
}

function MovingLine({height}: LineProps) {
  const translateY = useSwing(1000).interpolate({
    inputRange: [0, 1],
    outputRange: [10, height - 10],
  });
  return <Animated.View style={[styles.line, {transform: [{translateY}]}]} />;
}

function BlinkingLine({height}: LineProps) {
  const opacity = useSwing(500).interpolate({inputRange: [0, 1], outputRange: [0.1, 0.8]});
  return <Animated.View style={[styles.line, styles.red, {top: height / 2, opacity}]} />;
}

interface Frame {
  width: DimensionValue;
  height: number;
  Line: ComponentType<LineProps>;
}

const frames: Record<CaptureType, Frame> = {
  barcode: {width: 300, height: 200, Line: MovingLine},
  isbn: {width: '80%', height: 300, Line: BlinkingLine},
};

/** The frame into which the seller brings the barcode. */
export function BarcodeCaptureArea({captureType}: {captureType: CaptureType}) {
  const {width, height, Line} = frames[captureType];
  return (
    <View style={{width, height}}>
      <View style={[styles.corner, styles.above, styles.left]} />
      <View style={[styles.corner, styles.above, styles.right]} />
      <View style={[styles.corner, styles.below, styles.left]} />
      <View style={[styles.corner, styles.below, styles.right]} />
      <Line height={height} />
    </View>
  );
}

const THICKNESS = 4;

const styles = StyleSheet.create({
  corner: {position: 'absolute', width: 48, height: 48, borderColor: OvColors.Blue},
  above: {top: -1, borderTopWidth: THICKNESS},
  below: {bottom: -1, borderBottomWidth: THICKNESS},
  left: {left: 0, borderLeftWidth: THICKNESS},
  right: {right: 0, borderRightWidth: THICKNESS},
  line: {
    position: 'absolute',
    top: 0,
    left: '5%',
    width: '90%',
    height: 1,
    backgroundColor: OvColors.Blue,
  },
  red: {backgroundColor: 'red'},
});
