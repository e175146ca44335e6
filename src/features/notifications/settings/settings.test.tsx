import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

test('of two quick changes the second is sent once the first is answered, and a second tap changes nothing back', async () => {
  const marketplace = await openMarketplace('demo');
  await openRoute('Notifications', {screen: 'Settings'});
  await screen.findByText('Returns');
  const answer = moment();
  marketplace.next({path: '/user/preferences', after: answer.comes});
  const saved = () => marketplace.calls.filter(({method}) => method === 'POST');
  fireEvent.press(screen.getByRole('checkbox', {name: 'Returns'}));
  fireEvent.press(screen.getByRole('checkbox', {name: 'Returns'}));
  fireEvent.press(screen.getByRole('checkbox', {name: 'Payments'}));
  await act(async () => {});
  expect(saved()).toHaveLength(1);
  answer.come();
  await waitFor(() => expect(screen.getByRole('checkbox', {name: 'Payments'})).not.toBeChecked());
  expect(screen.getByRole('checkbox', {name: 'Returns'})).toBeChecked();
  expect(saved()).toHaveLength(2);
});
