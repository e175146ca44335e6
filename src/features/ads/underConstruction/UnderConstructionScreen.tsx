/*
 * Shows a fixed notice under a drawn barrier; it takes no props and loads nothing. The drawing
 * depends on paint order: posts first, then the bar over them, the stripes on the bar and the lamp
 * last. The stripes run from y 42 to 74, the bar's own edges (42 + 32), and each starts 36 further
 * right than the one before, at x 32, 68 and 104.
 */
import {StyleSheet} from 'react-native';
import Svg, {Path, Rect} from 'react-native-svg';
import {Column} from '@/ui/layout';
import {TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** A barrier with a lamp on it. */
const Barrier = () => (
  <Svg width={160} height={120} viewBox="0 0 160 120">
    <Path d="M36 50v62M124 50v62" stroke={OvColors.Gray3} strokeWidth={8} />
    <Rect x={8} y={42} width={144} height={32} rx={4} fill={OvColors.YellowDark} />
    <Path
      d="M32 42h18L34 74H16zm36 0h18L70 74H52zm36 0h18l-16 32H88z"
      fill={OvColors.White}
      opacity={0.9}
    />
    <Path d="M72 42v-8a8 8 0 0 1 16 0v8z" fill={OvColors.Coral} />
  </Svg>
);

/** Stands in for the campaigns while the marketplace rebuilds them. */
export default function UnderConstructionScreen() {
  return (
    <TitledPage title="Page Under Construction" exit="menu">
      <Column justify="center" align="center" spacing={12} style={styles.page}>
        <Barrier />
        <Text type={TextType.SUBHEAD} role="heading" fontWeight="bold" style={styles.title}>
          Hang tight! We’re making some updates.
        </Text>
        <Text type={TextType.CAPTION} style={styles.text}>
          This page will be back shortly — thanks for your patience!
        </Text>
      </Column>
    </TitledPage>
  );
}

/**
 * The page needs flex 1 to fill the height, or there would be no room to centre in.
 */
const styles = StyleSheet.create({
  page: {flex: 1, padding: 24},
  title: {color: OvColors.GreyText, textAlign: 'center'},
  text: {color: OvColors.Gray4, textAlign: 'center'},
});
