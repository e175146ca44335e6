import {NavigationContainer} from '@react-navigation/native';
import {act, render, screen} from '@testing-library/react-native';
import {BackHandler, DeviceEventEmitter} from 'react-native';
import {navigationRef} from '@/runtime/links';
import {GraphQLClientProvider} from '@/runtime/graphql';
import {resetNavigation} from '@/shell/navigation';
import {SnackBarProvider} from '@/ui/overlays';
import {orvantaTheme, ThemeProvider} from '@/ui/theme';
import {openMarketplace} from '@test/openMarketplace';
import {Phone} from '@test/Phone';
import {DrawerApp} from './DrawerApp';
import {TabsApp} from './TabsApp';

const pressBack = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
const place = () => navigationRef.getCurrentRoute()?.name;

test.each([
  ['bottom tabs', TabsApp],
  ['the drawer', DrawerApp],
])('with %s, back leads home from an area that was opened afresh, then out', async (_name, App) => {
  await openMarketplace('demo');
  const leave = jest.spyOn(BackHandler, 'exitApp').mockReset();
  render(
    <NavigationContainer ref={navigationRef}>
      <ThemeProvider theme={orvantaTheme}>
        <SnackBarProvider>
          <GraphQLClientProvider>
            <App />
          </GraphQLClientProvider>
        </SnackBarProvider>
      </ThemeProvider>
    </NavigationContainer>,
    {wrapper: Phone},
  );
  act(() => resetNavigation({route: 'ServiceTxn'}));
  expect(place()).toBe('ServiceTxn');
  pressBack();
  expect(place()).toBe('Homepage');
  expect(leave).not.toHaveBeenCalled();
  pressBack();
  expect(leave).toHaveBeenCalled();
  screen.unmount();
});
