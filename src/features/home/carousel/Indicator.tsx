import {Animated, StyleSheet} from 'react-native';
import {Row} from '@/ui/layout';
import {useTheme} from '@/ui/theme';

interface IndicatorProps {
  slides: number;
  /** The slide in view, with fractions while they move. */
  position: Animated.Value;
}

/**
 * A dot for each slide, over their lower edge: white, with a rim that is seen on white, too. That of the slide
 * in view is wide and coloured.
 */
export function Indicator({slides, position}: IndicatorProps) {
  const [{theme}] = useTheme();
  const {white, primary, secondary} = theme.core;
  return (
    <Row justify="center" aria-hidden style={styles.dots}>
      {Array.from({length: slides}, (_, slide) => {
        const around = (beside: number | string, inView: number | string) =>
          position.interpolate({
            inputRange: [slide - 1, slide, slide + 1],
            outputRange: [beside, inView, beside] as number[],
            extrapolate: 'clamp',
          });
        const look = {
          width: around(6, 20),
          backgroundColor: around(white, primary),
          borderColor: around(secondary, primary),
        };
        return <Animated.View key={slide} style={[styles.dot, look]} />;
      })}
    </Row>
  );
}

const styles = StyleSheet.create({
  dots: {position: 'absolute', left: 0, right: 0, bottom: 12, pointerEvents: 'none'},
  dot: {
    height: 6,
    marginHorizontal: 8,
    borderWidth: 1,
    borderRadius: 3,
    boxShadow: '0 1px 2px rgba(0,0,0,0.22)',
  },
});
