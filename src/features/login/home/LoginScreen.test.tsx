import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type * as FakePhone from '@/platform/__mocks__/smsReader';
import {crashReportsCalls, firebaseAnalyticsCalls} from '@/platform/firebaseRecorder';
import {mixpanelCalls} from '@/platform/mixpanel.web';
import {moEngageCalls} from '@/platform/moengage.web';
import {resetAllUserStores} from '@/runtime/storage';
import {deviceInstance, userInstance} from '@/runtime/storage/instances';
import {getDCSConfig, getSellerData, sellerStore} from '@/runtime/stores';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

jest.mock('@/platform/smsReader');
const {receiveSms} = jest.requireMock<typeof FakePhone>('@/platform/smsReader');

async function enterAccountName(name: string) {
  fireEvent.changeText(screen.getByLabelText('email-input'), name);
  fireEvent.press(screen.getByText('NEXT'));
  await screen.findByLabelText('password-input');
}

function enterPassword(password: string) {
  fireEvent.changeText(screen.getByLabelText('password-input'), password);
  fireEvent.press(screen.getByText('LOG IN'));
}

const shopName = () => getSellerData()?.profile?.display_name;

test('the password goes with the account just named, also when the phone keeps no name', async () => {
  await openMarketplace();
  const fullDisk = jest.spyOn(deviceInstance, 'set').mockImplementation(() => {
    throw new Error('disk full');
  });
  await openRoute('Login');
  await enterAccountName(' demo ');
  enterPassword('Seller@1');
  await waitFor(() => expect(shopName()).toBe('Asha Traders'));
  fullDisk.mockRestore();
});

test('only an account that is said to have no password is told so', async () => {
  const marketplace = await openMarketplace();
  marketplace.next({path: '/user/checkeligibility', body: {}});
  await openRoute('Login');
  await enterAccountName('demo');
});

const checksOfPassword = ({calls}: Awaited<ReturnType<typeof openMarketplace>>) =>
  calls.filter(({path}) => path === '/user/validate/credentials').length;

test('on a bad line one press logs in who needs no code', async () => {
  const marketplace = await openMarketplace();
  await openRoute('Login');
  await enterAccountName('demo');
  enterPassword('Seller@1');
  await waitFor(() => expect(shopName()).toBe('Asha Traders'));
  act(() => resetAllUserStores());
  screen.unmount();

  marketplace.next({path: '/user/validate/credentials', lose: 'answer'});
  marketplace.next({path: '/user/validate/otp', lose: 'answer'});
  await openRoute('Login');
  await enterAccountName('demo');
  enterPassword('Seller@1');
  await waitFor(() => expect(shopName()).toBe('Asha Traders'));
});

test('nobody is sent a second code by itself, not even at the first login', async () => {
  const marketplace = await openMarketplace();
  const loseCode = async () => {
    await openRoute('Login');
    await enterAccountName('9876543210');
    marketplace.next({path: '/user/validate/credentials', lose: 'answer'});
    enterPassword('Seller@1');
    await screen.findByText(/No connection/);
  };
  await loseCode();
  expect(checksOfPassword(marketplace)).toBe(1);
  fireEvent.press(screen.getByText('LOG IN'));
  await screen.findByLabelText('OTP digit 1 of 6');
  screen.unmount();

  await loseCode();
  expect(checksOfPassword(marketplace)).toBe(3);
});

test('a seller with a drawer never sees the home with tabs', async () => {
  await openMarketplace();
  const homes: unknown[] = [];
  const stop = sellerStore.subscribe(() => homes.push(getDCSConfig().enableBottomNavigation));
  await openRoute('Login');
  await enterAccountName('drawer');
  enterPassword('Seller@1');
  await waitFor(() => expect(shopName()).toBe('Kaveri Home Needs'));
  stop();
  expect(homes).toEqual([false]);
});

test('what was refused is forgotten once the seller tries again', async () => {
  const marketplace = await openMarketplace();
  await openRoute('Login');
  await enterAccountName('9876543210');
  enterPassword('wrong');
  expect(await screen.findByText('Incorrect username or password')).toBeOnTheScreen();
  const answer = moment();
  marketplace.next({path: '/user/validate/credentials', after: answer.comes});
  enterPassword('Seller@1');
  // By itself it would go after four seconds.
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(screen.queryByText('Incorrect username or password')).not.toBeOnTheScreen();
  answer.come();
  await screen.findByLabelText('OTP digit 1 of 6');
});

test('a code that comes by message is filled in and logs the seller in, however slowly', async () => {
  const marketplace = await openMarketplace();
  marketplace.next({path: '/user/validate/otp', delay: 12_000});
  await openRoute('Login');
  await enterAccountName('9876543210');
  enterPassword('Seller@1');
  await screen.findByLabelText('OTP digit 1 of 6');

  act(() => receiveSms('Seller 9876543210: 123456 is your code'));
  expect(screen.getByLabelText('OTP digit 6 of 6')).toHaveDisplayValue('6');
  await waitFor(() => expect(shopName()).toBe('Meenakshi Silks'), {timeout: 13_000});

  act(() => receiveSms('Seller 9876543210: 123456 is your code'));
  const checks = marketplace.calls.filter(({path}) => path === '/user/validate/otp');
  expect(checks).toHaveLength(1);
});

test('a new code can be asked for until one comes; the login goes on with it', async () => {
  const marketplace = await openMarketplace();
  await openRoute('Login');
  await enterAccountName('9876543210');
  enterPassword('Seller@1');
  const firstBox = await screen.findByLabelText('OTP digit 1 of 6');
  const askForCode = () => {
    act(() => jest.advanceTimersByTime(30_000));
    fireEvent.press(screen.getByText('Resend OTP?'));
  };

  marketplace.next({path: '/user/resend_otp', status: 500});
  askForCode();
  expect(await screen.findByText('Unable to send OTP. Please try again.')).toBeOnTheScreen();
  askForCode();
  expect(await screen.findByText('OTP Resent')).toBeOnTheScreen();

  fireEvent.changeText(firstBox, '123456');
  fireEvent.press(screen.getByText('Submit'));
  await waitFor(() => expect(shopName()).toBe('Meenakshi Silks'));
});

test('a code that is quicker than the reply to its resend waits for it, and logs the seller in', async () => {
  const marketplace = await openMarketplace();
  await openRoute('Login');
  await enterAccountName('9876543210');
  enterPassword('Seller@1');
  await screen.findByLabelText('OTP digit 1 of 6');
  act(() => jest.advanceTimersByTime(30_000));
  const answer = moment();
  marketplace.next({path: '/user/resend_otp', after: answer.comes});
  fireEvent.press(screen.getByText('Resend OTP?'));
  act(() => receiveSms('Seller 9876543210: 123456 is your code'));
  answer.come();
  await waitFor(() => expect(shopName()).toBe('Meenakshi Silks'));
});

test('password, code and login token are told to the server alone', async () => {
  const marketplace = await openMarketplace();
  const spies = [
    jest.spyOn(deviceInstance, 'set'),
    jest.spyOn(userInstance, 'set'),
    ...(['log', 'warn', 'error'] as const).map(level => jest.spyOn(console, level)),
  ];
  await openRoute('Login');
  await enterAccountName('9876543210');
  enterPassword('Seller@1');
  fireEvent.changeText(await screen.findByLabelText('OTP digit 1 of 6'), '123456');
  fireEvent.press(screen.getByText('Submit'));
  await waitFor(() => expect(shopName()).toBe('Meenakshi Silks'));

  const check = marketplace.calls.find(({path}) => path === '/user/validate/otp');
  const token = new URLSearchParams(check?.text).get('token');
  const told = JSON.stringify([
    spies.map(({mock}) => mock.calls),
    [crashReportsCalls, firebaseAnalyticsCalls, mixpanelCalls, moEngageCalls],
  ]);
  expect(told).toContain('OTP_SCREEN');
  for (const secret of ['Seller@1', '123456', token]) expect(told).not.toContain(secret);
});

test.each(['constructor', 'enter_pin', undefined])(
  'a link that asks for the step %s leads to the first',
  async tab => {
    await openMarketplace();
    await openRoute('Login', {screen: 'LoginHome', params: {tab}});
    expect(screen.getByText('NEXT')).toBeOnTheScreen();
    expect(screen.queryByLabelText('Back')).not.toBeOnTheScreen();
  },
);
