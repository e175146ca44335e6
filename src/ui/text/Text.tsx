import {type ReactNode} from 'react';
import {
  PixelRatio,
  Text as PlatformText,
  StyleSheet,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {sharedStyle} from '../theme/sharedStyle';
import {useTheme} from '../theme/ThemeProvider';
import {getFontFamily, getFontFamilyFromWeight} from './faces';
import {FittingText} from './FittingText';
import {fontStylesGn, TextType} from './textTypes';

export interface TextProps extends PlatformTextProps {
  /** One line, in smaller letters where it would not fit. A long figure always is. */
  adjustsFontSizeToFit?: boolean;
  type?: TextType;
  color?: string;
  /** Chooses the face; it is not applied as a style. */
  fontWeight?: TextStyle['fontWeight'];
  /** Takes the place of the face that the weight would choose. */
  fontFamily?: string;
}

const FIGURE = /^(\([-+]\) )?[-+]?\s?₹?\s?\d[\d,.]*\s?(%|K|L|Cr)?$/;

/** So many signs fit anywhere, in letters of the usual size. Phones take their time to make others fit. */
const SHORT = 6;

/** Broken or cut, "₹1,68,110" would read as a smaller amount. */
function isLongFigure(content: ReactNode): boolean {
  const text = [content].flat().join('');
  return text.length * PixelRatio.getFontScale() > SHORT && FIGURE.test(text);
}

/** A limit is meant for letters of the usual size. One line stays one: a name, cut at its end. */
const linesFor = (limit?: number) =>
  limit && limit > 1 ? Math.ceil(limit * PixelRatio.getFontScale()) : limit;

export function Text({type, color, fontWeight, fontFamily, style, ...rest}: TextProps) {
  const [{style: types}] = useTheme(fontStylesGn);
  const hasBottomTabs = useHasBottomTabs();
  const weight = fontWeight ?? StyleSheet.flatten(style)?.fontWeight ?? '400';
  const faceOf = hasBottomTabs ? getFontFamily : getFontFamilyFromWeight;
  const {children, adjustsFontSizeToFit: fits = isLongFigure(children)} = rest;
  const Lines = fits ? FittingText : PlatformText;
  return (
    <Lines
      {...rest}
      numberOfLines={linesFor(rest.numberOfLines)}
      style={[
        types[TextType.BODY],
        type !== undefined && types[type],
        color ? sharedStyle({color}) : null,
        style,
        // The weight is in the face. Told it as well, Android looks for a further file, finds none
        // and draws its own font.
        sharedStyle({fontFamily: fontFamily || faceOf(weight), fontWeight: undefined}),
      ]}
    />
  );
}
