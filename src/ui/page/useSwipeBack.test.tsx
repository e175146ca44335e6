import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, screen} from '@testing-library/react-native';
import {Platform} from 'react-native';
import {useSwipeBack} from './useSwipeBack';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

function Payment() {
  useSwipeBack({enabled: false});
  return null;
}
const Nothing = () => null;
const Area = () => (
  <Stack.Navigator>
    <Stack.Screen name="Payment" component={Payment} />
    <Stack.Screen name="Paid" component={Nothing} />
  </Stack.Navigator>
);

/** The screens that an iPhone lets the seller swipe away. */
const swipeable = () =>
  screen
    .UNSAFE_getAllByType('RNSScreen' as never)
    .filter(({props}) => props.gestureEnabled !== false)
    .map(({props}) => String(props.screenId).replace(/-.*/, ''));

test('a payment can’t be swiped away, neither by itself nor with its area', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Nothing} />
        <Stack.Screen name="Area" component={Area} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('Area'));
  expect(swipeable()).toEqual(['Home']);
  act(() => navigation.navigate('Paid'));
  expect(swipeable()).toEqual(['Home', 'Area', 'Payment', 'Paid']);
});
