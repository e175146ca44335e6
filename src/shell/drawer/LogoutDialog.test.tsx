import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {getSellerData, unsavedWork} from '@/runtime/stores';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {LogoutDialog} from './LogoutDialog';

test('the dialog waits for the server, and tells when it keeps the seller logged in', async () => {
  const marketplace = await openMarketplace('demo');
  const logouts = () => marketplace.calls.filter(({path}) => path === '/user/logout').length;
  const onClose = jest.fn();
  renderFeature('Login', () => <LogoutDialog visible onClose={onClose} />);

  const answer = moment();
  marketplace.next({path: '/user/logout', status: 500, body: {}, after: answer.comes});
  fireEvent.press(screen.getByLabelText('Logout'));
  await waitFor(() => expect(screen.getByLabelText('Logout')).toBeBusy());
  fireEvent.press(screen.getByLabelText('Logout'));
  fireEvent.press(screen.getByLabelText('Cancel'));
  expect([logouts(), onClose.mock.calls.length]).toEqual([1, 0]);

  answer.come();
  expect(await screen.findByText('Unable to log out. Please try again.')).toBeOnTheScreen();
  expect(onClose).toHaveBeenCalled();
  expect(getSellerData()).not.toBeNull();

  marketplace.next({path: '/user/logout', after: moment().comes});
  fireEvent.press(screen.getByLabelText('Logout'));
  // By itself it would go after four seconds.
  const isGone = () => expect(screen.queryByText(/^Unable to log out/)).not.toBeOnTheScreen();
  await waitFor(isGone, {timeout: 3_000});
});

test('a session that the server has ended already ends in silence', async () => {
  const marketplace = await openMarketplace('demo');
  renderFeature('Login', () => <LogoutDialog visible onClose={() => {}} />);
  marketplace.next({path: '/user/logout', status: 471, body: {scenario: 'INVALID_SESSION'}});
  fireEvent.press(screen.getByText('Logout'));
  await waitFor(() => expect(getSellerData()).toBeNull());
  await act(async () => {});
  expect(screen.queryByText('Unable to log out. Please try again.')).not.toBeOnTheScreen();
});

test('the dialog names what a logout would take from the seller', async () => {
  await openMarketplace('demo');
  renderFeature('Login', () => <LogoutDialog visible onClose={() => {}} />);
  const loss = 'What you have written and not sent yet will be lost.';
  expect(screen.queryByText(loss)).not.toBeOnTheScreen();
  act(() => unsavedWork.keep('reply/CLM1', 'Half a reply'));
  expect(screen.getByText(loss)).toBeOnTheScreen();
});
