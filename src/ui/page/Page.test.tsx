import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {
  act,
  fireEvent,
  render,
  screen,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import {type ReactNode} from 'react';
import {DeviceEventEmitter, KeyboardAvoidingView, StatusBar, StyleSheet, Text} from 'react-native';
import {SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';
import type {ReactTestInstance} from 'react-test-renderer';
import {ThemeProvider} from '../theme/ThemeProvider';
import {loginTheme} from '../theme/themes';
import {Page} from './Page';

const bodyIn = (state: {loading?: boolean; error?: unknown}, onRetry: () => void) => (
  <NavigationContainer>
    <ThemeProvider theme={loginTheme}>
      <Page>
        <Page.Body {...state} onRetry={onRetry}>
          <Text>Orders</Text>
        </Page.Body>
      </Page>
    </ThemeProvider>
  </NavigationContainer>
);

test('the loader comes before the error, and the content after both', () => {
  const onRetry = jest.fn();
  render(bodyIn({loading: true, error: 'failed'}, onRetry));
  expect(screen.getByLabelText('Page Loader')).toBeOnTheScreen();
  expect(screen.queryByText('Unable to fetch data!')).not.toBeOnTheScreen();

  screen.rerender(bodyIn({error: 'failed'}, onRetry));
  fireEvent.press(screen.getByText('RETRY'));
  expect(onRetry).toHaveBeenCalledTimes(1);

  screen.rerender(bodyIn({}, onRetry));
  expect(screen.getByText('Orders')).toBeOnTheScreen();
});

test('after the error is read away, the page still offers another try', async () => {
  const onRetry = jest.fn();
  render(bodyIn({error: {isLost: true, message: 'No connection.'}}, onRetry));
  screen.getByText('No connection.');
  fireEvent.press(screen.getByText('OK'));
  await waitForElementToBeRemoved(() => screen.queryByText('Unable to fetch data!'));
  fireEvent.press(screen.getByText('RETRY'));
  expect(onRetry).toHaveBeenCalledTimes(1);
});

test('a screen that fails below another one does not block it', () => {
  const Stack = createNativeStackNavigator();
  render(
    <NavigationContainer initialState={{routes: [{name: 'Failed'}, {name: 'Front'}]}}>
      <Stack.Navigator>
        <Stack.Screen name="Failed">{() => <Page.Body error />}</Stack.Screen>
        <Stack.Screen name="Front">
          {({navigation}) => <Text onPress={navigation.goBack}>Listings</Text>}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const dialog = () => screen.queryByText('Unable to fetch data!', {includeHiddenElements: true});
  expect(dialog()).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('Listings'));
  expect(dialog()).toBeOnTheScreen();
});

test("a foot keeps clear of the phone's own buttons, and lies on the keyboard", async () => {
  const phone = {
    frame: {x: 0, y: 0, width: 390, height: 844},
    insets: {top: 47, right: 0, bottom: 34, left: 0},
  };
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <Page.Footer testID="foot" style={{padding: 8}} />
    </SafeAreaProvider>,
  );
  const room = () => StyleSheet.flatten(screen.getByTestId('foot').props.style).paddingBottom ?? 8;
  expect(room()).toBe(42);
  await act(async () => void DeviceEventEmitter.emit('keyboardDidShow', {}));
  expect(room()).toBe(8);
});

test('the page makes room for the keyboard on Android, whose window no longer shrinks', async () => {
  render(bodyIn({}, jest.fn()));
  const [frame] = screen.UNSAFE_getByType(KeyboardAvoidingView).children as [ReactTestInstance];
  const layout = {x: 0, y: 0, width: 390, height: 844};
  fireEvent(frame, 'layout', {persist() {}, nativeEvent: {layout}});
  const endCoordinates = {screenX: 0, screenY: 544, width: 390, height: 300};
  await act(async () => void DeviceEventEmitter.emit('keyboardDidShow', {endCoordinates}));
  expect(StyleSheet.flatten(frame.props.style).paddingBottom).toBe(300);
});

test.each<[string, ReactNode, string, string]>([
  ['the bar', <Page.Navbar key="bar" style={{backgroundColor: '#000000'}} />, '#000000', 'light'],
  ['the page without one', null, '#FFFFFF', 'dark'],
])('the strip behind the status bar goes on from %s', (_, bar, colour, texts) => {
  render(
    <NavigationContainer>
      <ThemeProvider theme={loginTheme}>
        <Page style={{backgroundColor: '#FFFFFF'}}>{bar}</Page>
      </ThemeProvider>
    </NavigationContainer>,
  );
  const {style} = screen.UNSAFE_getByType(SafeAreaView).props;
  expect(StyleSheet.flatten(style).backgroundColor).toBe(colour);
  const bars = screen.UNSAFE_getAllByType(StatusBar);
  expect(bars.at(-1)?.props.barStyle).toBe(`${texts}-content`);
});
