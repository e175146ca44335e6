export * from './colours';
export * from './dimensions';
export {orvantaPalette} from './palette';
export {loginTheme, orvantaTheme, type Theme} from './themes';
export {ThemeProvider, useTheme} from './ThemeProvider';
