import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type ComponentProps} from 'react';
import {DeviceEventEmitter, StyleSheet, Text} from 'react-native';
import {Phone} from '@test/Phone';
import {snackbar} from '../overlays/snackbar';
import {ThemeProvider} from '../theme/ThemeProvider';
import {orvantaTheme} from '../theme/themes';
import {TitledPage} from './TitledPage';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

function openPage(props: Partial<ComponentProps<typeof TitledPage>>) {
  render(
    <ThemeProvider theme={orvantaTheme}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Beneath">{() => <Text>Beneath</Text>}</Stack.Screen>
          <Stack.Screen name="Page">
            {() => (
              <TitledPage title="Order" {...props}>
                <Text>Content</Text>
              </TitledPage>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
    {wrapper: Phone},
  );
  act(() => navigation.navigate('Page'));
}

test.each([
  ['the bar', () => fireEvent.press(screen.getByLabelText('Back-Icon'))],
  ['the phone', () => DeviceEventEmitter.emit('hardwareBackPress')],
])(
  'back by %s leads out once the page lets the seller go, and is then reported',
  async (_, press) => {
    const tracker = {back: jest.fn()};
    const mayLeave = jest.fn().mockReturnValueOnce(false).mockReturnValueOnce(true);
    openPage({mayLeave, tracker});
    await act(async () => void press());
    expect(screen.getByText('Content')).toBeOnTheScreen();
    expect(tracker.back).not.toHaveBeenCalled();
    // Sooner it would be the second tap of a hurried seller.
    await act(() => jest.advanceTimersByTimeAsync(350));
    await act(async () => void press());
    expect(screen.getByText('Beneath')).toBeOnTheScreen();
    expect(tracker.back).toHaveBeenCalledTimes(1);
  },
);

test('what is held stays when asking again fails; without it neither content nor foot is there', () => {
  const foot = <Text>Save</Text>;
  const reload = jest.fn();
  openPage({request: {error: 'failed', data: {id: 1}, reload}, foot});
  expect(screen.getByText('Content')).toBeOnTheScreen();
  expect(screen.getByText('Could not refresh.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('RETRY'));
  expect(reload).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Save')).toBeOnTheScreen();
  screen.unmount();

  // An answer of nothing is none.
  openPage({request: {data: null}, foot});
  expect(screen.queryByText('Content')).not.toBeOnTheScreen();
  screen.unmount();

  openPage({request: {error: 'failed', data: null}, foot});
  expect(screen.getByText('Unable to fetch data!')).toBeOnTheScreen();
  expect(screen.queryByText('Save')).not.toBeOnTheScreen();
});

test('a message takes room between the content and the foot: it lies on no button', () => {
  openPage({foot: <Text>Save</Text>});
  act(() => snackbar.show({text: 'Not saved'}));
  expect(screen.getAllByText(/Content|saved|Save/).map(text => text.props.children)).toEqual([
    'Content',
    'Not saved',
    'Save',
  ]);
  const strip = screen.UNSAFE_getByProps({accessibilityLiveRegion: 'polite', 'aria-hidden': false});
  expect(StyleSheet.flatten(strip.props.style)).not.toHaveProperty('position');
});
