import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Phone} from '@test/Phone';
import {ask} from './ask';
import {HelperViews} from './HelperViews';

beforeEach(() => void render(<HelperViews />, {wrapper: Phone}));

const endAnimations = () => act(async () => jest.runOnlyPendingTimers());
const isShown = (text: string) => screen.queryByText(text) !== null;

/** What the questions come to, in the order of their ends. */
function put(...questions: string[]) {
  const ends: string[] = [];
  act(() =>
    questions.forEach(question => {
      const asked = ask<string>(answer => <Text onPress={() => answer('yes')}>{question}</Text>);
      void asked.then(given => ends.push(`${question} ${given}`));
    }),
  );
  return ends;
}

test('questions wait for each other, and however one is left, its caller hears of it', async () => {
  const ends = put('Save?', 'Rate us?', 'Anything else?');
  expect(isShown('Rate us?')).toBe(false);
  fireEvent.press(screen.getByText('Save?'));
  await endAnimations();
  expect([isShown('Save?'), isShown('Rate us?')]).toEqual([false, true]);
  fireEvent.press(screen.getByLabelText('Close'));
  await endAnimations();
  fireEvent.press(screen.getByLabelText('Close'));
  await endAnimations();
  expect(isShown('Anything else?')).toBe(false);
  expect(ends).toEqual(['Save? yes', 'Rate us? undefined', 'Anything else? undefined']);
});

test('a late answer closes no other question than its own', async () => {
  let answerLate = () => {};
  act(() => {
    void ask<void>(answer => {
      answerLate = answer;
      return <Text>Deactivate?</Text>;
    });
  });
  await endAnimations();
  fireEvent.press(screen.getByLabelText('Close'));
  put('Archive?');
  act(() => answerLate());
  await endAnimations();
  expect(isShown('Archive?')).toBe(true);
});
