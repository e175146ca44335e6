import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {useLatest} from '@/runtime/util';
import {Throttle} from '@/ui/select';
import {OvColors} from '@/ui/theme';
import {type Span} from '../model';
import {THUMB_SIZE, Thumb} from './Thumb';

/** The thumb follows the finger; the screen around it follows at this pace. */
const REPORT_PAUSE = 50;

interface TwoThumbSliderProps {
  bounds: Span;
  value: Span;
  step: number;
  valueMap: (value: number) => string;
  onChange: (value: Span) => void;
}

export function TwoThumbSlider({bounds, value, step, valueMap, onChange}: TwoThumbSliderProps) {
  const {minValue: first, maxValue: last} = bounds;
  const width = useSharedValue(0);
  const low = useSharedValue(value.minValue);
  const high = useSharedValue(value.maxValue);
  const isHeld = useSharedValue(false);
  useEffect(() => {
    if (isHeld.get()) return;
    low.set(value.minValue);
    high.set(value.maxValue);
  }, [value.minValue, value.maxValue, low, high, isHeld]);

  const latest = useLatest(onChange);
  const [report] = useState(() => Throttle((moved: Span) => latest.current(moved), REPORT_PAUSE));
  useEffect(() => report.cancel, [report]);

  const stretch = useAnimatedStyle(() => {
    const perUnit = width.get() / (last - first || 1);
    return {
      left: THUMB_SIZE / 2 + (low.get() - first) * perUnit,
      width: (high.get() - low.get()) * perUnit,
    };
  });
  const thumb = {bounds, step, valueMap, width, isHeld};

  return (
    <View
      style={styles.slider}
      onLayout={({nativeEvent: {layout}}) => width.set(layout.width - THUMB_SIZE)}>
      <View style={[styles.rail, styles.wholeRail]} />
      <Animated.View style={[styles.rail, styles.selectedRail, stretch]} />
      <Thumb
        {...thumb}
        label="Minimum Value"
        place={low}
        value={value.minValue}
        from={first}
        to={value.maxValue}
        // Where both thumbs meet, the upper one is the one that still has somewhere to go.
        isAbove={value.minValue - first > last - value.maxValue}
        onMove={minValue => report({...value, minValue})}
        onStep={minValue => onChange({...value, minValue})}
      />
      <Thumb
        {...thumb}
        label="Maximum Value"
        place={high}
        value={value.maxValue}
        from={value.minValue}
        to={last}
        onMove={maxValue => report({...value, maxValue})}
        onStep={maxValue => onChange({...value, maxValue})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: {height: 48, marginHorizontal: 8, justifyContent: 'center'},
  rail: {position: 'absolute', height: 6, borderRadius: 3},
  wholeRail: {left: 0, right: 0, backgroundColor: OvColors.Gray1},
  selectedRail: {backgroundColor: OvColors.Blue},
});
