import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';

const openLink = (token: string) => openRoute('Login', {screen: 'ResetPassword', params: {token}});

const submitButton = () => screen.getByRole('button', {name: 'Submit'});

async function setPassword() {
  for (const label of ['Enter new password', 'Confirm new password']) {
    fireEvent.changeText(await screen.findByLabelText(label), 'Naya#Saal27');
  }
  fireEvent.press(submitButton());
}

test('without rules, two empty fields still set no password', async () => {
  const marketplace = await openMarketplace();
  marketplace.next({path: '/user/password/rules', body: {passwordRules: []}});
  await openLink('good');
  const password = await screen.findByLabelText('Enter new password');
  expect(submitButton()).toBeDisabled();

  fireEvent.changeText(password, 'new');
  expect(screen.getByText('Confirm Password must be equal to password')).toBeOnTheScreen();
  expect(submitButton()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Confirm new password'), 'new');
  expect(submitButton()).toBeEnabled();
});

test.each(['/user/validate/token', '/user/password/rules'])(
  'when %s fails, the link can be tried again',
  async path => {
    const marketplace = await openMarketplace();
    marketplace.next({path, status: 500, body: {}});
    await openLink('good');
    fireEvent.press(await screen.findByText('Retry'));
    expect(await screen.findByText('Set New Password')).toBeOnTheScreen();
  },
);

test.each([{lose: 'answer'}, {body: {}}] as const)(
  'a new password that was set without a clear word, as by %j, is tried at the login',
  async answer => {
    const marketplace = await openMarketplace();
    await openLink('good');
    marketplace.next({path: '/user/reset_password', ...answer});
    await setPassword();
    await screen.findByText('It may be set already. Try to log in with it.');
    fireEvent.press(screen.getByText('LOG IN'));
    expect(await screen.findByText('NEXT')).toBeOnTheScreen();
  },
);

test('a link that cannot be checked can be left for the login', async () => {
  const marketplace = await openMarketplace();
  marketplace.next({path: '/user/validate/token', body: {}});
  await openLink('good');
  fireEvent.press(await screen.findByText('GO TO LOGIN'));
  expect(await screen.findByText('NEXT')).toBeOnTheScreen();
});

test('a seller who had asked for the link comes back to the login, not to where it was asked for', async () => {
  await openMarketplace();
  await openRoute('Login');
  fireEvent.changeText(screen.getByLabelText('email-input'), 'demo');
  fireEvent.press(screen.getByText('NEXT'));
  fireEvent.press(await screen.findByText('Forgot Password?'));
  await goTo('Login', {screen: 'ResetPassword', params: {token: 'good'}});
  await setPassword();
  expect(await screen.findByText('NEXT')).toBeOnTheScreen();
});
