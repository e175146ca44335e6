import {NavigationContainer} from '@react-navigation/native';
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';
import {ThemeProvider} from '../theme/ThemeProvider';
import {loginTheme} from '../theme/themes';
import {Page} from './Page';

const bodyIn = (state: {loading?: boolean; error?: unknown}, onRetry: () => void) => (
  <NavigationContainer>
    <ThemeProvider theme={loginTheme}>
      <Page>
        <Page.Body {...state} onRetry={onRetry}>
          <Text>Orders</Text>
        </Page.Body>
      </Page>
    </ThemeProvider>
  </NavigationContainer>
);

test('the loader comes before the error, and the content after both', () => {
  const onRetry = jest.fn();
  render(bodyIn({loading: true, error: 'failed'}, onRetry));
  expect(screen.getByLabelText('Page Loader')).toBeOnTheScreen();
  expect(screen.queryByText('Unable to fetch data!')).toBeNull();

  screen.rerender(bodyIn({error: 'failed'}, onRetry));
  fireEvent.press(screen.getByText('RETRY'));
  expect(onRetry).toHaveBeenCalledTimes(1);

  screen.rerender(bodyIn({}, onRetry));
  expect(screen.getByText('Orders')).toBeOnTheScreen();
});

test('after the error is read away, the page still offers another try', async () => {
  const onRetry = jest.fn();
  render(bodyIn({error: 'failed'}, onRetry));
  fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(screen.queryByText('Unable to fetch data!')).toBeNull());
  fireEvent.press(screen.getByText('RETRY'));
  expect(onRetry).toHaveBeenCalledTimes(1);
});
