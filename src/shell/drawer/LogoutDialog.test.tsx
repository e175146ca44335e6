import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {getSellerData} from '@/runtime/stores';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {LogoutDialog} from './LogoutDialog';

test('a seller whom the server keeps logged in is told so', async () => {
  const marketplace = await openMarketplace('demo');
  const onClose = jest.fn();
  renderFeature('Login', () => <LogoutDialog visible onClose={onClose} />);

  marketplace.next({path: '/user/logout', status: 500});
  fireEvent.press(screen.getByText('Logout'));
  expect(onClose).toHaveBeenCalled();
  expect(await screen.findByText('Unable to log out. Please try again.')).toBeOnTheScreen();
  expect(getSellerData()).not.toBeNull();

  fireEvent.press(screen.getByText('Logout'));
  await waitFor(() => expect(getSellerData()).toBeNull());
});

test('a session that the server has ended already ends in silence', async () => {
  const marketplace = await openMarketplace('demo');
  renderFeature('Login', () => <LogoutDialog visible onClose={() => {}} />);
  marketplace.next({path: '/user/logout', status: 471, body: {scenario: 'INVALID_SESSION'}});
  fireEvent.press(screen.getByText('Logout'));
  await waitFor(() => expect(getSellerData()).toBeNull());
  await act(async () => {});
  expect(screen.queryByText('Unable to log out. Please try again.')).toBeNull();
});
