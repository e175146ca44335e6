import Svg, {Path, type SvgProps} from 'react-native-svg';
import {useHasBottomTabs} from '@/runtime/remote';
import {slopFor} from '../layout/Touchable';
import {type PressProps, WithPress} from '../layout/WithPress';
import {useTheme} from '../theme/ThemeProvider';
import type {Theme} from '../theme/themes';

export interface IconProps extends Omit<SvgProps, 'color' | keyof PressProps> {
  size?: number;
  color?: string;
}

interface Glyph {
  path: string;
  /** `null` draws the path at its own size, whatever the size of the icon. */
  viewBox?: string | null;
  size?: number;
  /** The fill. `grey` is set in the look with bottom tabs, `color` when the caller gives one. */
  fill: (from: {color?: string; grey?: string; theme: Theme}) => string;
}

/** Of icons in the look with bottom tabs. */
export const tabsGrey = '#666666';

export function createIcon(
  name: string,
  {path, viewBox = '0 0 24 24', size: usualSize = 24, fill}: Glyph,
) {
  function Icon({size = usualSize, color, ...rest}: IconProps) {
    const [{theme}] = useTheme();
    const hasBottomTabs = useHasBottomTabs();
    const grey = hasBottomTabs ? tabsGrey : undefined;
    return (
      <Svg width={size} height={size} viewBox={viewBox ?? undefined} {...rest}>
        <Path d={path} fill={fill({color, grey, theme})} />
      </Svg>
    );
  }
  Icon.displayName = name;
  return Icon;
}

/** `label` is what a screen reader says of the pressable icon when its caller doesn't tell. */
export const createPressableIcon = (name: string, label: string, glyph: Glyph) =>
  WithPress(createIcon(name, glyph), ({size = glyph.size ?? 24}) => ({
    accessibilityLabel: label,
    hitSlop: slopFor(size),
  }));
