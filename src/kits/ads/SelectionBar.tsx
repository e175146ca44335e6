import {type ReactNode} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {cardStyles, useAnimatedFlag, useDimensions} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

/** Below its own height it is out of sight. */
const HIDDEN_OFFSET = 100;

/** Slides in at the foot of a list with the first pick, and out when none is left. */
export function SelectionBar({count, children}: {count: number; children: ReactNode}) {
  const [{safeAreaInsets}] = useDimensions();
  const isShown = count > 0;
  const shown = useAnimatedFlag(isShown, {duration: 300});
  const translateY = shown.interpolate({inputRange: [0, 1], outputRange: [HIDDEN_OFFSET, 0]});
  return (
    <Animated.View
      aria-hidden={!isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[
        cardStyles.cardShadow,
        styles.bar,
        {paddingBottom: safeAreaInsets.bottom + 12, transform: [{translateY}]},
      ]}>
      {isShown && children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: OvColors.InnerBorder,
    backgroundColor: OvColors.Gray7,
  },
});
