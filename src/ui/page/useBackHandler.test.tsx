import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {DeviceEventEmitter} from 'react-native';
import {useBackHandler} from './useBackHandler';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const pressBack = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));

test('a back press goes to the screen in front, and on to the phone when that says false', () => {
  const answers: Record<string, false | undefined> = {First: undefined, Second: undefined};
  const asked: string[] = [];
  function Screen({route: {name}}: {route: {name: string}}) {
    useBackHandler(() => {
      asked.push(name);
      return answers[name];
    });
    return null;
  }
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={Screen} />
        <Stack.Screen name="Second" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  pressBack();
  act(() => navigation.navigate('Second'));
  pressBack();
  expect(asked).toEqual(['First', 'Second']);
  expect(navigation.getCurrentRoute()?.name).toBe('Second');

  answers.Second = false;
  pressBack();
  expect(navigation.getCurrentRoute()?.name).toBe('First');
});
