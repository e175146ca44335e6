import {createContext, type ReactNode, useContext, useState} from 'react';
import {getThemeByMapping, orvantaTheme, type Theme, type ThemeId} from './themes';

interface ThemeContextValue {
  theme: Theme;
  changeTheme: (id: ThemeId) => void;
}

const ThemeContext = createContext<ThemeContextValue>({
  theme: orvantaTheme,
  changeTheme() {
    throw new Error('ThemeProvider is not rendered');
  },
});

interface ThemeProviderProps {
  /** The theme to start with; afterwards only `changeTheme` changes it. */
  theme: Theme;
  children: ReactNode;
}

export function ThemeProvider({theme: firstTheme, children}: ThemeProviderProps) {
  const [theme, setTheme] = useState(firstTheme);
  const changeTheme = (id: ThemeId) => setTheme(getThemeByMapping(id));
  return <ThemeContext value={{theme, changeTheme}}>{children}</ThemeContext>;
}

/** Makes a component's styles from a theme. Define it at module level, so that it runs once a theme. */
export type StyleFactory<S> = (theme: Theme) => S;

const madeStyles = new WeakMap<StyleFactory<unknown>, WeakMap<Theme, unknown>>();

function stylesOf<S>(make: StyleFactory<S>, theme: Theme): S {
  const byTheme = madeStyles.get(make) ?? new WeakMap<Theme, unknown>();
  madeStyles.set(make, byTheme);
  if (!byTheme.has(theme)) byTheme.set(theme, make(theme));
  return byTheme.get(theme) as S;
}

type ThemeActions = Pick<ThemeContextValue, 'changeTheme'>;

const noStyles = () => ({});

/** The current theme, or the one with the given id, and the styles that `make` draws from it. */
export function useTheme(): [{theme: Theme; style: Record<string, never>}, ThemeActions];
export function useTheme<S>(
  make: StyleFactory<S>,
  id?: ThemeId,
): [{theme: Theme; style: S}, ThemeActions];
export function useTheme(make: StyleFactory<unknown> = noStyles, id?: ThemeId) {
  const {theme: current, changeTheme} = useContext(ThemeContext);
  const theme = id ? getThemeByMapping(id) : current;
  return [{theme, style: stylesOf(make, theme)}, {changeTheme}];
}
