import {CommonActions, NavigationContainer, useNavigation} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Alert, Button, Text} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {Phone} from '@test/Phone';
import {navigationRef} from '@/runtime/links';
import {unsavedWork} from '@/runtime/stores';
import {useSnackbar} from '../overlays/snackbar';
import {useUnsaved} from './useUnsaved';
import {useWayBack} from './useWayBack';

const Stack = createNativeStackNavigator();

const Told = () => <Text>{useSnackbar()[0].data.text}</Text>;

let answer: {error?: object};

const tracker = {back: jest.fn()};

function Form() {
  const navigation = useNavigation();
  const goBack = useWayBack({tracker});
  const {send} = useUnsaved({name: 'form', work: 'Half a text'});
  const submit = async () => {
    const request = () =>
      new Promise<typeof answer>(resolve => setTimeout(() => resolve(answer), 1000));
    const {error} = await send(request);
    if (!error) navigation.goBack();
  };
  return (
    <>
      <Button title="SEND" onPress={submit} />
      <Button title="BACK" onPress={goBack} />
    </>
  );
}

const Nothing = () => null;

const shown = () => navigationRef.getCurrentRoute()?.name;
const wait = () => act(() => jest.advanceTimersByTimeAsync(1500));

beforeEach(async () => {
  answer = {};
  await openMarketplace('demo');
  const routes = ['Home', 'List', 'Form'].map(name => ({name}));
  render(
    <NavigationContainer ref={navigationRef} initialState={{routes}}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Nothing} />
        <Stack.Screen name="List" component={Nothing} />
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Tab" component={Nothing} />
      </Stack.Navigator>
      <Told />
    </NavigationContainer>,
    {wrapper: Phone},
  );
});

test('whoever goes on while it is sent gets there, and reads that it was', async () => {
  fireEvent.press(screen.getByText('SEND'));
  act(() => navigationRef.dispatch(CommonActions.reset({routes: [{name: 'Tab'}]})));
  expect(shown()).toBe('Form');
  await wait();
  expect(shown()).toBe('Tab');
  expect(screen.getByText('It was sent.')).toBeOnTheScreen();
});

test('a refusal is read where the work stands, and loses nothing of it', async () => {
  answer = {error: {message: 'No'}};
  fireEvent.press(screen.getByText('SEND'));
  act(() => navigationRef.dispatch(CommonActions.reset({routes: [{name: 'Tab'}]})));
  await wait();
  expect(shown()).toBe('Form');
  expect(unsavedWork.of('form')).toBe('"Half a text"');
});

test('an answer that comes after the form has closed closes nothing more', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  act(() => navigationRef.goBack());
  const [, , buttons] = alert.mock.lastCall!;
  fireEvent.press(screen.getByText('SEND'));
  await wait();
  expect(shown()).toBe('List');
  await act(async () => buttons?.find(({text}) => text === 'DISCARD')?.onPress?.());
  expect(shown()).toBe('List');
});

test('a step back is reported once the seller has taken it', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const goBack = async (title: string) => {
    fireEvent.press(screen.getByText('BACK'));
    const button = alert.mock.lastCall?.[2]?.find(({text}) => text === title);
    await act(async () => button?.onPress?.());
    await wait();
    return tracker.back.mock.calls.length;
  };
  expect(await goBack('CANCEL')).toBe(0);
  expect(await goBack('DISCARD')).toBe(1);
});
