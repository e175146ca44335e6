/*
 * Draws a pill with a label and, where wanted, an icon, a tick and a count, and makes it pressable
 * through `WithPress`. Whether it is selected is up to the caller: `selected` decides the colours,
 * the spoken label and the tick, and nothing is remembered here. The styles are computed from the
 * theme by `themedStyle`, which is handed to `useTheme` together with the optional `themeId`.
 */
import type {ReactNode} from 'react';
import {Animated, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {isNumeric} from '../format/numbers';
import {CheckIcon} from '../icons/glyphs';
import {useAnimatedFlag} from '../layout/useAnimatedFlag';
import {WithPress} from '../layout/WithPress';
import {orvantaPalette as palette} from '../theme/palette';
import {useTheme} from '../theme/ThemeProvider';
import type {Theme, ThemeId} from '../theme/themes';
import {StatusBullet} from './StatusBullet';

/** "filter" chips open a tick when they are selected. */
export type ChipVariant = 'filter' | 'choice';

interface ChipsProps {
  label: string;
  /**
   * Checked with `isNumeric` and not for being truthy: `0 && ...` would leave a bare 0 outside a
   * text, which React Native can't draw.
   */
  count?: number | string | null;
  selected?: boolean;
  /**
   * Left out, it is 'filter'. A 'choice' chip has no tick and shows its selection by colour alone.
   */
  variant?: ChipVariant;
  Icon?: ReactNode;
  themeId?: ThemeId;
  style?: StyleProp<ViewStyle>;
}

/**
 * Stays mounted while shut, so that it can slide both ways. The width runs from 0 to 30, 15 at
 * halfway, and the hidden overflow cuts the icon off meanwhile.
 */
function Tick({shown}: {shown: boolean}) {
  const [{theme}] = useTheme();
  // Width is part of the layout, which React Native's native driver can't animate, so the hook is
  // told that a size changes.
  const opened = useAnimatedFlag(shown, {from: false, animatesSize: true});
  const width = opened.interpolate({inputRange: [0, 1], outputRange: [0, 30]});
  return (
    <Animated.View style={{width, overflow: 'hidden'}}>
      <CheckIcon color={theme.svgIcon.content.dark} />
    </Animated.View>
  );
}

function Chip({
  label,
  count,
  selected = false,
  variant = 'filter',
  Icon,
  themeId,
  style,
}: ChipsProps) {
  // `themedStyle` is a constant declared further down, which works because it is read only when a
  // chip renders. In the chip's style list the caller's `style` stands between the base and the
  // selected look, so selection wins over it.
  const [{style: styles}] = useTheme(themedStyle, themeId);
  return (
    <StatusBullet style={[styles.chip, style, selected && styles.selectedChip]}>
      {Icon ? <View style={styles.icon}>{Icon}</View> : null}
      {variant === 'filter' && <Tick shown={selected} />}
      <StatusBullet.Text
        accessibilityLabel={`${label} filter${selected ? ' selected' : ''}`}
        style={[styles.chipText, selected && styles.selectedText]}>
        {label}
      </StatusBullet.Text>
      {isNumeric(count) && (
        <StatusBullet.Text style={[styles.chipText, styles.count, selected && styles.selectedText]}>
          {count}
        </StatusBullet.Text>
      )}
    </StatusBullet>
  );
}
Chip.displayName = 'Chips';

export const Chips = WithPress(Chip);

/** The look of a chip, also for the place of one that is still loading. */
export const themedStyle = ({core, text}: Theme) =>
  StyleSheet.create({
    chip: {
      paddingVertical: 6,
      paddingHorizontal: 12,
      marginRight: 8,
      backgroundColor: palette.WHITE,
      borderWidth: 1,
      borderColor: core.border,
      borderRadius: 32,
    },
    selectedChip: {
      backgroundColor: palette.BLUE_LIGHT,
      borderWidth: 1,
      borderColor: palette.BLUE_MED,
    },
    chipText: {color: text.dark, backgroundColor: palette.WHITE},
    selectedText: {color: text.dark, backgroundColor: 'transparent'},
    count: {fontWeight: 'bold', marginLeft: 8},
    icon: {width: 20, height: 20, marginRight: 8, overflow: 'hidden'},
  });
