import {act, render, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {Phone} from '@test/Phone';
import {GraphQLClientProvider} from '@/runtime/graphql';
import {navigationRef} from '@/runtime/links';
import {handleLogout} from '@/runtime/session';
import {resetNavigation} from '@/shell/navigation';
import {SnackBarProvider} from '@/ui/overlays';
import {orvantaTheme, ThemeProvider} from '@/ui/theme';
import {DrawerApp} from './DrawerApp';
import {NavigationRoot} from './NavigationRoot';
import {TabsApp} from './TabsApp';

test.each([
  ['bottom tabs', TabsApp],
  ['the drawer', DrawerApp],
])('with %s, a logout leads straight to the login', async (_name, App) => {
  const {calls} = await openMarketplace('demo');
  render(
    <NavigationRoot>
      <ThemeProvider theme={orvantaTheme}>
        <SnackBarProvider>
          <GraphQLClientProvider>
            <App />
          </GraphQLClientProvider>
        </SnackBarProvider>
      </ThemeProvider>
    </NavigationRoot>,
    {wrapper: Phone},
  );
  await act(async () => {});
  act(() => resetNavigation({route: 'ServiceTxn'}));
  calls.length = 0;
  await act(() => handleLogout());
  expect(navigationRef.getRootState().routes.map(({name}) => name)).toEqual(['Login']);
  expect(calls.map(({path}) => path)).toEqual(['/user/logout']);
  screen.unmount();
});
