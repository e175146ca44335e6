import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {navigationRef, openURL} from '@/runtime/links';
import {setSellerLoginData} from '@/runtime/stores';
import {Phone} from '@test/Phone';
import {ask} from './ask';
import {HelperViews} from './HelperViews';

const Stack = createNativeStackNavigator();

test('what was asked about one screen does not lie over the next that a link opens', () => {
  setSellerLoginData({seller_id: 'S1'});
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Homepage">{() => <Text>Home</Text>}</Stack.Screen>
        <Stack.Screen name="Profile">{() => <Text>Me</Text>}</Stack.Screen>
      </Stack.Navigator>
      <HelperViews />
    </NavigationContainer>,
    {wrapper: Phone},
  );
  const putQuestion = () => act(() => void ask(() => <Text>Cancel it?</Text>));
  const isAsked = () => {
    act(() => jest.runOnlyPendingTimers());
    return screen.queryByText('Cancel it?') !== null;
  };
  putQuestion();
  act(() => navigationRef.setParams({tab: 'x'}));
  expect(isAsked()).toBe(true);
  // Waits for the first one to end.
  putQuestion();
  act(() => openURL('ovsellerapp://profile'));
  expect(isAsked()).toBe(false);
  putQuestion();
  expect(isAsked()).toBe(true);
});
