export * from './colours';
export * from './dimensions';
export {orvantaPalette} from './palette';
export {
  getThemeByMapping,
  getThemeByRoute,
  loginTheme,
  orvantaTheme,
  type Theme,
  type ThemeId,
  themeSelector,
} from './themes';
export {type StyleFactory, ThemeContext, ThemeProvider, useTheme} from './ThemeProvider';
