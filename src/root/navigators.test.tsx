import {getDrawerStatusFromState} from '@react-navigation/drawer';
import {DrawerActions} from '@react-navigation/native';
import {act, render, screen, waitFor} from '@testing-library/react-native';
import {type ComponentType} from 'react';
import {BackHandler, DeviceEventEmitter} from 'react-native';
import {navigationRef, openURL} from '@/runtime/links';
import {handleLogin, handleLogout} from '@/runtime/session';
import {getSellerData} from '@/runtime/stores';
import {resetNavigation} from '@/shell/navigation';
import {orvantaTheme, ThemeProvider} from '@/ui/theme';
import type * as FakePhone from '@/platform/__mocks__/notifications';
import {launchLink, openInBrowser, openOutside} from '@/platform/linkOpener';
import {envConfig} from '@/runtime/config';
import {openMarketplace} from '@test/openMarketplace';
import {Phone} from '@test/Phone';
import DrawerApp from './DrawerApp';
import {NavigationRoot} from './NavigationRoot';
import {TabsApp} from './TabsApp';

jest.mock('@/platform/splash');
// The drawer's library still asks for what React Native is about to drop, and does without it.
jest.mock('react-native', () =>
  Object.defineProperty(jest.requireActual('react-native'), 'InteractionManager', {
    value: undefined,
  }),
);

const {openNotification} = jest.requireMock<typeof FakePhone>('@/platform/notifications');

const place = () => navigationRef.getCurrentRoute()?.name;

async function open(App: ComponentType) {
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
  return marketplace;
}

describe.each([
  ['bottom tabs', TabsApp],
  ['the drawer', DrawerApp],
])('with %s', (_name, App) => {
  const openApp = () => open(App);

  /** A seller in an area that was opened afresh: nothing lies beneath it. */
  async function openArea() {
    const marketplace = await openApp();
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

  test('a foreign page that the server names opens outside, and leaves the seller at home', async () => {
    const marketplace = await openArea();
    const url = 'https://news.example/';
    const body = {cookies: ['sd_session=S1'], web_dashboard_url: url};
    marketplace.next({path: '/user/webdashboard_session', body});
    await act(async () => resetNavigation({route: 'SDWebview'}));
    await waitFor(() => expect(place()).toBe('Homepage'));
    expect(openOutside).toHaveBeenCalledWith(url);
    screen.unmount();
  });

  test.each([
    ['/orders/track?trackingID=T1', 'OrderTrack', false],
    ['/orders/unknown', 'OrdersHome', false],
    ['/growth/seller-insights', 'SellerInsights', false],
    ['/no/such/page', 'Homepage', true],
    ['/?utm_source=mail', 'Homepage', false],
  ])('started by a link to %s it shows %s; in the browser: %s', async (path, name, isOutside) => {
    const link = `https://${envConfig.APP_HOST}${path}`;
    jest.mocked(openInBrowser).mockClear();
    jest.mocked(launchLink).mockResolvedValueOnce(link);
    await openApp();
    await waitFor(() => expect(place()).toBe(name));
    expect(jest.mocked(openInBrowser).mock.calls).toEqual(isOutside ? [[link]] : []);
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

  test('a notification that was tapped before the login is followed after it, once', async () => {
    await openArea();
    const seller = getSellerData()!;
    await act(() => handleLogout());
    const custom_payload = {action_link: 'ovsellerapp://orders/track?trackingID=T1'};
    act(() => openNotification({messageId: 'N1', message: JSON.stringify({custom_payload})}));
    expect(place()).toBe('LoginHome');
    const logIn = (sessionID: string) =>
      act(async () => handleLogin({seller, sessionID, accountID: 'A1'}));
    await logIn('S1.2');
    await waitFor(() => expect(place()).toBe('OrderTrack'));

    await act(() => handleLogout());
    await logIn('S1.3');
    await act(() => jest.advanceTimersByTimeAsync(300));
    expect(place()).toBe('Homepage');
    screen.unmount();
  });
});

test('what a link opens in the area in front does not lie beneath the open drawer', async () => {
  await open(DrawerApp);
  act(() => openURL('ovsellerapp://orders'));
  await waitFor(() => expect(place()).toBe('OrdersHome'));
  act(() => navigationRef.dispatch(DrawerActions.openDrawer()));
  const drawer = () => getDrawerStatusFromState(navigationRef.getRootState() as never);
  expect(drawer()).toBe('open');
  act(() => openURL('ovsellerapp://orders/track?trackingID=T1'));
  await waitFor(() => expect(place()).toBe('OrderTrack'));
  expect(drawer()).toBe('closed');
  screen.unmount();
});
