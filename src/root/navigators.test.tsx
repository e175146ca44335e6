import {act, render, screen, waitFor} from '@testing-library/react-native';
import {BackHandler, DeviceEventEmitter} from 'react-native';
import {navigationRef} from '@/runtime/links';
import {handleLogout} from '@/runtime/session';
import {resetNavigation} from '@/shell/navigation';
import {orvantaTheme, ThemeProvider} from '@/ui/theme';
import {openOutside} from '@/platform/linkOpener';
import {openMarketplace} from '@test/openMarketplace';
import {Phone} from '@test/Phone';
import {DrawerApp} from './DrawerApp';
import {NavigationRoot} from './NavigationRoot';
import {TabsApp} from './TabsApp';

jest.mock('@/platform/splash');

const place = () => navigationRef.getCurrentRoute()?.name;

describe.each([
  ['bottom tabs', TabsApp],
  ['the drawer', DrawerApp],
])('with %s', (_name, App) => {
  /** A seller in an area that was opened afresh: nothing lies beneath it. */
  async function openArea() {
    const marketplace = await openMarketplace('demo');
    render(
      <NavigationRoot>
        <ThemeProvider theme={orvantaTheme}>
          <App />
        </ThemeProvider>
      </NavigationRoot>,
      {wrapper: Phone},
    );
    await act(async () => {});
    act(() => resetNavigation({route: 'SalesMap'}));
    expect(place()).toBe('SalesMap');
    return marketplace;
  }

  test('back leads home, then out', async () => {
    await openArea();
    const leave = jest.spyOn(BackHandler, 'exitApp').mockReset();
    const pressBack = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
    pressBack();
    expect(place()).toBe('Homepage');
    expect(leave).not.toHaveBeenCalled();
    pressBack();
    expect(leave).toHaveBeenCalled();
    screen.unmount();
  });

  test('a link to a foreign page opens outside, and leaves the seller at home', async () => {
    await openArea();
    const url = 'https://news.example/';
    await act(async () => resetNavigation({route: 'SDWebview', params: {url}}));
    await waitFor(() => expect(place()).toBe('Homepage'));
    expect(openOutside).toHaveBeenCalledWith(url);
    screen.unmount();
  });

  test('a logout leads straight to the login', async () => {
    const {calls} = await openArea();
    calls.length = 0;
    await act(() => handleLogout());
    expect(navigationRef.getRootState()?.routes).toMatchObject([{name: 'Login'}]);
    expect(calls.map(({path}) => path)).toEqual(['/user/logout']);
    screen.unmount();
  });
});
