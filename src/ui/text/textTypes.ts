/*
 * Names the kinds of text and turns a theme into the size, line height and colour of each. `Text`
 * passes `fontStylesGn` to `useTheme`, which keeps one sheet for each theme, and lays the style of
 * a type over that of BODY. A type without an entry therefore keeps all of BODY.
 */
import {StyleSheet, type TextStyle} from 'react-native';
import type {Theme} from '../theme/themes';

/**
 * The values are numbers in the order written, from 0. HEADER is 0, so a check for a missing type
 * must compare with undefined, as `Text` does, and not test for truth.
 */
export enum TextType {
  HEADER,
  SUBHEADER,
  TITLE,
  SUBTITLE,
  SUBHEAD,
  BODY,
  CAPTION,
  ERROR,
  CAPTION_SMALL,
  BIGHEADER,
  FIELD_DESCRIPTION,
}

/** HEADER and SUBHEADER have no style of their own: they draw as BODY. */
export const fontStylesGn = ({text}: Theme) =>
  StyleSheet.create<Partial<Record<TextType, TextStyle>>>({
    [TextType.BIGHEADER]: {fontSize: 24, lineHeight: 28, color: text.dark},
    [TextType.TITLE]: {fontSize: 20, lineHeight: 24, color: text.dark},
    [TextType.SUBTITLE]: {fontSize: 16, lineHeight: 20, color: text.dark},
    [TextType.SUBHEAD]: {fontSize: 16, lineHeight: 20, color: text.dark},
    [TextType.BODY]: {fontSize: 14, lineHeight: 20, color: text.dark},
    [TextType.CAPTION]: {fontSize: 12, lineHeight: 16, color: text.dark},
    [TextType.CAPTION_SMALL]: {fontSize: 12, lineHeight: 16, color: text.dark},
    [TextType.FIELD_DESCRIPTION]: {fontSize: 12, lineHeight: 16, color: text.dark},
    [TextType.ERROR]: {fontSize: 14, lineHeight: 20, color: text.error},
  });
