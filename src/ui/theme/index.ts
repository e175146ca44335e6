export * from './colours';
export * from './dimensions';
export {orvantaPalette} from './palette';
export {getThemeByMapping, loginTheme, orvantaTheme, type Theme, type ThemeId} from './themes';
export {type StyleFactory, ThemeProvider, useTheme} from './ThemeProvider';
