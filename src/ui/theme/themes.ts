/*
 * Gives the colours of the palette their roles, such as text, input or page, in a main theme and a
 * variant of it for the login. Components read the roles through `useTheme`, and
 * `getThemeByMapping` turns an id into one of the two objects. `useTheme` keeps finished styles by
 * the identity of the theme object, so a theme should be made once, at module level: a copy made
 * in each render would have its styles drawn again each time.
 */
import type {StatusBarStyle} from 'react-native';
import {orvantaPalette as palette} from './palette';

/**
 * A further id also needs a case in `getThemeByMapping`, or it yields the main theme.
 */
export type ThemeId = 'ORVANTA' | 'ORVANTA_LOGIN';

/**
 * The casts keep `themeId` and `textStyle` to their narrow types; without them both would be
 * inferred as plain strings.
 */
export const orvantaTheme = {
  themeId: 'ORVANTA' as ThemeId,
  button: {
    primaryDisabled: palette.GREY_LIGHT,
    primaryDisabledText: palette.GREY_DARK,
    negative: palette.CORAL_LIGHT,
    negativeText: palette.RED_DARK,
  },
  svgIcon: {
    content: {
      dark: palette.BLACK_LIGHT,
      medium: palette.BLACK_LIGHT,
      light: palette.GREY_DARK,
      success: palette.GREEN_DARK,
      error: palette.RED_DARK,
    },
  },
  core: {
    primary: palette.BLUE_DARK,
    secondary: palette.BLACK_MED,
    black: palette.BLACK_DARK,
    white: palette.WHITE,
    success: palette.GREEN_LIGHT,
    border: palette.GREY_DARK,
  },
  container: {
    lightBackground: palette.WHITE,
    redLightBackground: palette.RED_LIGHT,
    yellowLightBackground: palette.YELLOW_LIGHT,
    orangeLightBackground: palette.ORANGE_LIGHT,
    selectedBackground: palette.BLUE_LIGHT_CONTRAST,
  },
  text: {
    light: palette.WHITE,
    semiDark: palette.BLACK_LIGHT,
    medium: palette.GREY_MED,
    error: palette.RED_DARK,
    dark: palette.BLACK_DARK,
    success: palette.GREEN_DARK,
    warning: palette.ORANGE_DARK,
  },
  input: {
    primary: palette.BLUE_DARK,
    secondary: palette.BLUE_MED,
    primaryDisabled: palette.BLUE_LIGHT,
    secondaryText: palette.GREY_EXTRA_DARK,
    secondaryTextDisabled: palette.GREY_LIGHT,
    textActive: palette.BLACK_DARK,
    textDisabled: palette.GREY_LIGHT,
    borderFocussed: palette.BLUE_DARK,
    disabledBackground: palette.WHITE,
    containerSuccess: palette.GREEN_LIGHT,
    borderLight: palette.WHITE,
    borderDark: palette.GREY_DARK,
  },
  border: {viewContainerBorder: palette.GREY_MED},
  page: {backgroundColor: palette.GREY_LIGHT},
  safearea: {
    backgroundColor: 'transparent',
    textStyle: 'dark-content' as StatusBarStyle,
  },
};

/**
 * Follows the main theme: a role added there becomes part of each theme's type.
 */
export type Theme = typeof orvantaTheme;

/**
 * The copy is shallow. Groups not named here are the very objects of the main theme, while `page`
 * is replaced whole: a second field in it would have to be given here, too.
 */
export const loginTheme: Theme = {
  ...orvantaTheme,
  themeId: 'ORVANTA_LOGIN',
  page: {backgroundColor: palette.WHITE},
};

/** The main theme also stands in for an id that the app doesn't know. */
export const getThemeByMapping = (id?: string): Theme =>
  id === loginTheme.themeId ? loginTheme : orvantaTheme;
