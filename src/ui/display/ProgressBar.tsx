import {useEffect, useState} from 'react';
import {
  Animated,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {OvColors} from '../theme/colours';

interface ProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  filledColor?: string;
  unfilledColor?: string;
  /** As wide as its place when not given. */
  width?: DimensionValue;
  height?: number;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A bar that fills from the left; a change of `progress` is seen as it happens. */
export function ProgressBar({
  progress,
  filledColor = OvColors.Blue,
  unfilledColor = OvColors.Gray1,
  width,
  height = 8,
  accessibilityLabel,
  style,
}: ProgressBarProps) {
  const [filled] = useState(() => new Animated.Value(progress));
  useEffect(() => {
    Animated.timing(filled, {toValue: progress, duration: 300, useNativeDriver: false}).start();
  }, [progress, filled]);
  const share = filled.interpolate({
    inputRange: [0, 1],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return (
    <View
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      style={[
        styles.bar,
        {width, height, borderRadius: height / 2, backgroundColor: unfilledColor},
        style,
      ]}>
      <Animated.View style={{height, width: share, backgroundColor: filledColor}} />
    </View>
  );
}

const styles = StyleSheet.create({bar: {overflow: 'hidden'}});
