import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {AppBootUp} from '.';
import {setup} from './setup';

jest.mock('./setup');
jest.mock('@/platform/splash');

test('a phone that does not answer the first setup shows the app after the second', async () => {
  jest
    .mocked(setup)
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValueOnce();
  render(
    <AppBootUp>
      <Text>The app</Text>
    </AppBootUp>,
  );
  await act(() => jest.advanceTimersByTimeAsync(4_999));
  expect(screen.queryByText('The app')).not.toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(screen.getByText('The app')).toBeOnTheScreen();
});
