import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

test('what was typed is kept until it has arrived, and is sent once a press', async () => {
  const marketplace = await openMarketplace('demo');
  await openRoute('Feedback');
  fireEvent(screen.getByLabelText('Do you find this app useful?'), 'valueChange', false);
  screen.getByText('Please share your valuable feedback');
  fireEvent.changeText(screen.getByPlaceholderText('Suggestions...'), 'A map of my orders');
  expect(screen.queryByText('Please share your valuable feedback')).not.toBeOnTheScreen();

  marketplace.next({path: '/feedback', status: 500, body: {}});
  fireEvent.press(screen.getByText('Send'));
  fireEvent.press(screen.getByRole('button', {busy: true}));
  await screen.findByText('Something went wrong. Please try again later');
  fireEvent.press(screen.getByText('Send'));
  await screen.findByText('Thank You for your feedback!');

  const answer = {is_satisfied: false, message: 'A map of my orders'};
  expect(marketplace.calls.map(({text}) => JSON.parse(text))).toEqual([answer, answer]);
});
