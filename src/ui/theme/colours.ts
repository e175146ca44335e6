/** The colours that screens use by name, grouped by value: the numbers don't run from light to dark. */
export const OvColors = {
  Blue: '#2A55E5',
  BlueDark: '#2A55E5',
  Aqua: '#2A55E5',
  Purple: '#2A55E5',

  BlueLight: '#BAD6F2',
  BlueDisabled: '#BAD6F2',
  AquaLight: '#BAD6F2',
  PurpleLight: '#BAD6F2',
  Disabled: '#BAD6F2',

  BlueMedium: '#EBF3FB',
  BlueExtraLight: '#EBF3FB',
  extraLightBlue: '#EBF3FB',
  TVGLightBlue: '#EBF3FB',
  BlueBackground: '#EBF3FB',

  Yellow: '#FFF5E3',
  YellowLight: '#FFF5E3',
  YellowExtraLight: '#FFF5E3',
  YellowExtraExtraLight: '#FFF5E3',
  YellowOrange: '#FFF5E3',
  YellowOrangeLight: '#FFF5E3',
  OrangeExtraLight: '#FFF5E3',
  MidYellow: '#FFF5E3',

  YellowDark: '#F5A623',
  YellowOrangeDark: '#F5A623',
  Orange: '#F5A623',
  OrangeDark: '#F5A623',
  OrangeLight: '#F5A623',
  PearlOrange: '#F5A623',

  YellowBrand: '#FFC200',

  Coral: '#E85C5C',
  CoralDark: '#E85C5C',
  red: '#E85C5C',
  Red8: '#E85C5C',

  CoralLight: '#FFECEC',
  CoralBackground: '#FFECEC',

  Meadow: '#27AC70',
  MeadowDark: '#27AC70',
  MeadowLight: '#27AC70',
  MeadowExtraLight: '#27AC70',
  Green5: '#27AC70',

  AquaDark: '#0059B1',
  PurpleDark: '#0059B1',

  Black: '#3D464D',
  Gray6: '#3D464D',

  BlackLight: '#607080',
  BlackExtraLight: '#607080',
  BlackMedium: '#607080',
  Gray5: '#607080',
  Gray4: '#607080',

  GreyText: '#212121',

  Gray7: '#F9F9F9',

  Gray3: '#C1C7D0',
  Gray2: '#C1C7D0',
  InnerBorder: '#C1C7D0',

  Gray1: '#EEEEEE',
  Gray0: '#EEEEEE',
  Gray: '#EEEEEE',
  GrayLight: '#EEEEEE',
  GrayBackground: '#EEEEEE',
  GrayBottomBorder: '#EEEEEE',
  GrayBottomBorder2: '#EEEEEE',

  White: '#FFFFFF',

  GreenLight: '#E5F5EE',
  LightGreen: '#E5F5EE',
  LightGreenBlue: '#E5F5EE',

  Teal1: '#006A65',
  GalvoraBlue: '#008CB1',
  GalvoraLightBlue: '#00B4E3',
  GalvoraLight2Blue: '#57D1F1',
  GalvoraMediumBlue: '#0D6DDD',
  WheatLight: 'rgba(255,188,0,0.1)',
  GalvoraYellow: '#FFCC00',
  GalvoraLightYellow: '#FFE006',
  GalvoraOrange: '#FF8400',
  GalvoraLightOrange: '#FFD94E',
} as const;

/** Text colours by emphasis. */
export const OvTextColor = {
  BlackSolid: '#3D464D',
  BlackPrimary: '#3D464D',
  BlackPrimaryDisabled: '#C1C7D0',
  BlackSecondary: '#C1C7D0',
  BlackSecondaryDisabled: '#C1C7D0',
  BlackTertiary: '#C1C7D0',
  BlackSolidGray: '#4F4F4F',
  WhiteSolid: '#FFFFFF',
  WhitePrimary: '#FFFFFF',
  WhitePrimaryDisabled: '#C1C7D0',
  WhiteSecondary: '#FFFFFF',
  WhiteSecondaryDisabled: '#FFFFFF',
  WhiteTertiary: '#FFFFFF',
} as const;

/**
 * Fixed values, outside the themes: a component that uses them looks the same after `changeTheme`.
 * `PopBackground` covers what lies behind it by three quarters, so a quarter still shows through.
 * In `Transparent` the last two digits are the opacity, 00, so the black before them is not seen.
 * `White` is written out here and not taken from `OvColors`: a change to one doesn't reach the
 * other.
 */
export const GlobalColors = {
  DarkTextColor: '#555555',
  LightTextColor: '#aaaaaa',
  ScrollViewColor: '#f3f3f3',
  PopBackground: 'rgba(0, 13, 26, 0.75)',
  White: '#FFFFFF',
  ScreenWindow: '#EAEAEA',
  Transparent: '#00000000',
} as const;

/**
 * The value equals `OvColors.Gray1` but is written separately, so a new grey there leaves this one
 * as it is. `as const` keeps the type to this exact text and makes the field read-only.
 */
export const Shadow = {CardShadow: '#EEEEEE'} as const;

/**
 * Read from `OvColors` when the module loads, so it must stand below it. The bars are '#2A55E5'
 * and '#E85C5C' and follow a change to `Blue` or `Coral`, but not one to another name with the
 * same value, such as `BlueDark` or `red`.
 */
export const GraphColor = {barColorNormal: OvColors.Blue, barColorRed: OvColors.Coral} as const;
