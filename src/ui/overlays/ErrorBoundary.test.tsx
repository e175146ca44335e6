import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {ErrorBoundary} from './ErrorBoundary';

test('a failing part leaves the rest standing and can be tried again', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const onError = jest.fn();
  let fails = true;
  function Filters() {
    if (fails) throw new Error('no filters');
    return <Text>Filters</Text>;
  }
  render(
    <>
      <Text>Listings</Text>
      <ErrorBoundary onError={onError}>
        {({error}, {reset}) => (error ? <Text onPress={reset}>Try again</Text> : <Filters />)}
      </ErrorBoundary>
    </>,
  );
  expect(screen.getByText('Listings')).toBeOnTheScreen();
  expect(onError).toHaveBeenCalledTimes(1);
  fails = false;
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Filters')).toBeOnTheScreen();
});
