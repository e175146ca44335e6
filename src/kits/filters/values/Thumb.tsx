import {Platform, StyleSheet} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {OvColors} from '@/ui/theme';
import {type Span} from '../model';

export const THUMB_SIZE = 20;

/** A swipe of a screen reader, or a key, moves a thumb by this part of the slider. */
const STRIDES = 20;

interface ThumbProps {
  label: string;
  bounds: Span;
  value: number;
  /** As far as it may go. */
  from: number;
  to: number;
  step: number;
  valueMap: (value: number) => string;
  /** Where it stands now, also while a finger holds it. */
  place: SharedValue<number>;
  isHeld: SharedValue<boolean>;
  /** The way from one end of the slider to the other. */
  width: SharedValue<number>;
  isAbove?: boolean;
  /** A finger has moved it. */
  onMove: (value: number) => void;
  /** A key or a screen reader has. */
  onStep: (value: number) => void;
}

export function Thumb({
  label,
  bounds: {minValue: first, maxValue: last},
  value,
  from,
  to,
  step,
  valueMap,
  place,
  isHeld,
  width,
  isAbove = false,
  onMove,
  onStep,
}: ThumbProps) {
  const length = last - first || 1;
  const start = useSharedValue(0);

  const drag = Gesture.Pan()
    .withTestId(label)
    .hitSlop(14)
    .onStart(() => {
      isHeld.set(true);
      start.set(place.get());
    })
    .onUpdate(({translationX}) => {
      const moved = start.get() - first + (translationX / width.get()) * length;
      const stepped = first + Math.round(moved / step) * step;
      const held = Math.min(Math.max(stepped, from), to);
      if (held === place.get()) return;
      place.set(held);
      scheduleOnRN(onMove, held);
    })
    .onFinalize(() => isHeld.set(false));

  const standing = useAnimatedStyle(() => ({
    transform: [{translateX: ((place.get() - first) / length) * width.get()}],
  }));

  const stride = Math.max(1, Math.round(length / step / STRIDES)) * step;
  const move = (direction: 1 | -1) =>
    onStep(Math.min(Math.max(value + direction * stride, from), to));

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View
        accessible
        tabIndex={0}
        role="slider"
        aria-label={label}
        aria-valuemin={from}
        aria-valuemax={to}
        aria-valuenow={value}
        aria-valuetext={valueMap(value)}
        accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
        onAccessibilityAction={({nativeEvent: {actionName}}) =>
          move(actionName === 'increment' ? 1 : -1)
        }
        {...moveByKeys(move)}
        style={[styles.thumb, isAbove && styles.above, standing]}
      />
    </GestureDetector>
  );
}

const directions: Record<string, 1 | -1> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
};

const moveByKeys = (move: (direction: 1 | -1) => void) =>
  Platform.select({
    web: {
      onKeyDown(event: KeyboardEvent) {
        const direction = directions[event.key];
        if (!direction) return;
        event.preventDefault();
        move(direction);
      },
    },
  });

const styles = StyleSheet.create({
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderWidth: 2,
    borderRadius: THUMB_SIZE / 2,
    borderColor: OvColors.White,
    backgroundColor: OvColors.Blue,
  },
  above: {zIndex: 1},
});
