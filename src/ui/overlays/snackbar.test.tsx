import {act, fireEvent, render, screen, within} from '@testing-library/react-native';
import {Modal} from 'react-native';
import {Phone} from '@test/Phone';
import {MakeRequest, sendChange, trying} from '@/runtime/net';
import {Touchable} from '../layout/Touchable';
import {ModalBase} from './ModalBase';
import {snackbar, type SnackbarData} from './snackbar';
import {Snackbar} from './Snackbar';

beforeEach(() => {
  render(<Snackbar />, {wrapper: Phone});
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const show = (data: SnackbarData) => act(() => snackbar.show(data));
const shownText = () => screen.queryByText(/./)?.props.children;

test('a message stays its full time, and ends once', () => {
  const onDismiss = jest.fn();
  show({text: 'Saved', onDismiss});
  pass(4249);
  expect(shownText()).toBe('Saved');
  pass(1);
  expect(shownText()).toBeUndefined();
  expect(onDismiss.mock.calls).toEqual([['expired']]);
});

test('a newer message replaces the one shown, and the one still to come', () => {
  const ends: string[] = [];
  const message = (text: string): SnackbarData => ({
    text,
    onDismiss: dismissal => void ends.push(`${text} ${dismissal}`),
  });
  show(message('First'));
  pass(4000);
  show(message('Second'));
  show(message('Third'));
  expect(shownText()).toBeUndefined();
  pass(250);
  expect(shownText()).toBe('Third');
  pass(4000);
  expect(shownText()).toBe('Third');
  pass(250);
  expect(shownText()).toBeUndefined();
  expect(ends).toEqual(['First replaced', 'Second replaced', 'Third expired']);
});

test('a finger holds the message; lifted, it stays its full time again', () => {
  show({text: 'Read me'});
  pass(4000);
  fireEvent(screen.getByText('Read me'), 'touchStart');
  pass(60_000);
  fireEvent(screen.getByText('Read me'), 'touchEnd');
  pass(3999);
  expect(shownText()).toBe('Read me');
  pass(1);
  expect(shownText()).toBeUndefined();
});

test('who presses on in a hurry, where a button was, is rid of the message in time', () => {
  show({text: 'No connection', error: null});
  for (let tap = 0; tap < 4; tap++) {
    pass(1000);
    fireEvent(screen.getByText('No connection'), 'touchStart');
    pass(50);
    fireEvent(screen.getByText('No connection'), 'touchEnd');
  }
  pass(50);
  expect(shownText()).toBeUndefined();
});

test('an action that shows the next message still counts as taken, and nothing ends that one early', () => {
  const onDismiss = jest.fn();
  const undo = () => snackbar.show({text: 'Undone', dismissable: true});
  show({text: 'Deleted', action: {title: 'Undo', onPress: undo}, onDismiss});
  fireEvent(screen.getByText('Undo'), 'touchStart');
  fireEvent.press(screen.getByText('Undo'));
  fireEvent(screen.getByText('Undone'), 'touchEnd');
  expect(onDismiss.mock.calls).toEqual([['action']]);
  pass(60_000);
  expect(shownText()).toBe('Undone');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(shownText()).toBeUndefined();
});

test('a message that is gone can be neither seen nor pressed', () => {
  const onPress = jest.fn();
  show({text: 'Deleted', action: {title: 'Undo', onPress}});
  act(() => snackbar.hide());
  const button = screen.getByText('Undo', {includeHiddenElements: true});
  expect(button).not.toBeVisible();
  fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
});

test('hiding says nothing to the caller, and takes back a message still to come', () => {
  const onDismiss = jest.fn();
  show({text: 'First'});
  show({text: 'Second', onDismiss});
  act(() => snackbar.hide());
  pass(10_000);
  expect(shownText()).toBeUndefined();
  expect(onDismiss).not.toHaveBeenCalled();
});

test('a message shown right after another was taken back has its full time', () => {
  show({text: 'First'});
  pass(4000);
  act(() => {
    snackbar.hide();
    snackbar.show({text: 'Second'});
  });
  pass(4249);
  expect(shownText()).toBe('Second');
});

test('an overlay does not cover the message', () => {
  const overlay = (visible: boolean) => (
    <>
      <Snackbar />
      <ModalBase visible={visible} place="bottom" animation="none" />
    </>
  );
  screen.rerender(overlay(true));
  show({text: 'Copied'});
  const isInOverlay = () => {
    const [modal] = screen.UNSAFE_queryAllByType(Modal);
    return !!modal && within(modal).queryByText('Copied') !== null;
  };
  expect(isInOverlay()).toBe(true);
  screen.rerender(overlay(false));
  expect(isInOverlay()).toBe(false);
});

test('a message that is no text takes nothing else away, not even the next one', () => {
  jest.spyOn(console, 'error').mockImplementation();
  show({text: {en: 'No room'} as never});
  show({text: 'Saved'});
  pass(250);
  expect(shownText()).toBe('Saved');
});

test('what went wrong stands for its time, whatever the seller presses and the app tells meanwhile', () => {
  const failure = (text: string): SnackbarData => ({
    text,
    error: null,
    action: {title: `Retry ${text}`, onPress() {}},
  });
  screen.rerender(
    <>
      <Snackbar />
      <Touchable accessibilityLabel="Save" onPress={() => {}} />
    </>,
  );
  show({text: 'Saved'});
  show(failure('First'));
  show({text: 'Copied'});
  show(failure('Second'));
  pass(250);
  fireEvent.press(screen.getByLabelText('Save'));
  pass(4249);
  screen.getByText('Retry First');
  pass(1 + 250);
  screen.getByText('Retry Second');
});

test.each<[string, (id: string) => Promise<{error?: object}>]>([
  ['change', id => sendChange(id, {changes: 'nobody sees'}, async () => ({error: {}}))],
  ['look', path => MakeRequest({path}, {APIClient: () => Promise.reject(new Error('Down'))})],
  ['download', id => trying(id, () => Promise.reject(new Error('Lost'))).catch(error => ({error}))],
])(
  'a new try of the same %s takes its failure away in whatever words, and no other one',
  async (_, ask) => {
    for (const id of ['A', 'B']) {
      const {error} = await ask(id);
      show({text: `No room for ${id}`, error: {...error}});
    }
    expect(shownText()).toBe('No room for A');
    await act(() => ask('A'));
    pass(250);
    expect(shownText()).toBe('No room for B');
    await act(() => ask('C'));
    expect(shownText()).toBe('No room for B');
  },
);
