/*
 * Checks that styles drawn from a theme follow the provider, that a component can ask for a fixed
 * theme instead, and what happens without a provider or with an unknown id. `Boxes` shows both
 * ways of reading a theme side by side, and its text triggers the change.
 */
import {fireEvent, render, renderHook, screen} from '@testing-library/react-native';
import {StyleSheet, Text, View} from 'react-native';
import {getThemeByMapping, loginTheme, orvantaTheme, type Theme} from './themes';
import {ThemeProvider, useTheme} from './ThemeProvider';

const boxStyles = (theme: Theme) => StyleSheet.create({box: theme.page});

function Boxes() {
  const [{style}, {changeTheme}] = useTheme(boxStyles);
  // The same factory serves two themes in one render, so this also covers that styles are kept by
  // theme and not by factory alone.
  const [{style: loginStyle}] = useTheme(boxStyles, 'ORVANTA_LOGIN');
  return (
    <>
      <View testID="current" style={style.box} />
      <View testID="login" style={loginStyle.box} />
      <Text onPress={() => changeTheme('ORVANTA_LOGIN')}>Log out</Text>
    </>
  );
}

test('styles follow the theme, unless a component asks for one', () => {
  render(
    <ThemeProvider theme={orvantaTheme}>
      <Boxes />
    </ThemeProvider>,
  );
  expect(screen.getByTestId('current')).toHaveStyle({backgroundColor: '#F4F4F4'});
  expect(screen.getByTestId('login')).toHaveStyle({backgroundColor: '#ffffff'});

  fireEvent.press(screen.getByText('Log out'));
  expect(screen.getByTestId('current')).toHaveStyle({backgroundColor: '#ffffff'});
});

test('without a provider the main theme is read, and none can be chosen', () => {
  // Nothing wraps the hook here, so it reads the default value of the context, whose `changeTheme`
  // throws.
  const [{theme}, actions] = renderHook(() => useTheme()).result.current;
  expect(theme).toBe(orvantaTheme);
  expect(() => actions.changeTheme('ORVANTA')).toThrow('ThemeProvider is not rendered');
});

// Ids are compared exactly: the lower-case one counts as unknown.
test('an unknown theme id means the main theme', () => {
  expect([getThemeByMapping('ORVANTA_LOGIN'), getThemeByMapping('orvanta_login')]).toEqual([
    loginTheme,
    orvantaTheme,
  ]);
});
