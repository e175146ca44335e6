import {act, fireEvent, screen} from '@testing-library/react-native';
import {Alert} from 'react-native';

/** Gives up what came back in a form: RESET, and DISCARD where that is asked about. */
export async function resetForm() {
  const question = jest.spyOn(Alert, 'alert');
  fireEvent.press(await screen.findByText('RESET'));
  const [title, , buttons] = question.mock.lastCall ?? [];
  expect(title).toBe('Discard your changes?');
  question.mockClear();
  await act(async () => buttons?.at(-1)?.onPress?.());
}
