import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Phone} from '@test/Phone';
import {ask} from './ask';
import {HelperViews} from './HelperViews';
import {helperViewDrawerActions} from './useHelperViews';

const {show, hide} = helperViewDrawerActions;

beforeEach(() => {
  jest.useFakeTimers();
  render(<HelperViews />, {wrapper: Phone});
});
afterEach(() => jest.useRealTimers());

const endAnimations = () => act(() => jest.runOnlyPendingTimers());
const isShown = (text: string) => screen.queryByText(text) !== null;

test('the next step takes the place of the last, and the last content comes back by itself', () => {
  act(() => show(<Text>Rate us</Text>));
  act(() => show(<Text>Thank you</Text>));
  expect([isShown('Rate us'), isShown('Thank you')]).toEqual([false, true]);

  act(hide);
  endAnimations();
  expect(isShown('Thank you')).toBe(false);
  act(() => show());
  expect(isShown('Thank you')).toBe(true);
});

test('only the seller closing the drawer counts as dismissing it', () => {
  const onDismiss = jest.fn();
  act(() => show(<Text>Add listing</Text>, {onDismiss}));
  act(hide);
  endAnimations();
  expect(onDismiss).not.toHaveBeenCalled();

  act(() => show(<Text>Add listing</Text>, {onDismiss}));
  endAnimations();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(onDismiss).toHaveBeenCalledTimes(1);
  endAnimations();
  expect(isShown('Add listing')).toBe(false);
});

test('a question resolves to its answer, and to nothing when it is left or replaced', async () => {
  const answers: unknown[] = [];
  const put = (question: string) =>
    act(() => {
      const asked = ask<string>(answer => <Text onPress={() => answer('yes')}>{question}</Text>);
      void asked.then(given => answers.push([question, given]));
    });

  put('Save?');
  fireEvent.press(screen.getByText('Save?'));
  await act(async () => {});
  put('Discard?');
  put('Send?');
  endAnimations();
  fireEvent.press(screen.getByLabelText('Close'));
  await act(async () => {});
  expect(answers).toEqual([
    ['Save?', 'yes'],
    ['Discard?', undefined],
    ['Send?', undefined],
  ]);
});
