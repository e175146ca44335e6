import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type * as FakePhone from '@/platform/__mocks__/smsReader';
import {deviceInstance} from '@/runtime/storage/instances';
import {getSellerData} from '@/runtime/stores';
import {openMarketplace} from '../../../../jest/openMarketplace';
import {renderFeature} from '../../../../jest/renderFeature';
import {Login} from '..';

jest.mock('@/platform/smsReader');
const {receiveSms} = jest.requireMock<typeof FakePhone>('@/platform/smsReader');
jest.useFakeTimers();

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
  renderFeature('Login', Login);
  await enterAccountName(' demo ');
  enterPassword('Seller@1');
  await waitFor(() => expect(shopName()).toBe('Asha Traders'));
  fullDisk.mockRestore();
});

test('a code that comes by message is filled in and logs the seller in', async () => {
  const marketplace = await openMarketplace();
  renderFeature('Login', Login);
  await enterAccountName('9876543210');
  enterPassword('Seller@1');
  await screen.findByLabelText('OTP digit 1 of 6');

  act(() => receiveSms('Seller 9876543210: 123456 is your code'));
  expect(screen.getByLabelText('OTP digit 6 of 6')).toHaveDisplayValue('6');
  await waitFor(() => expect(shopName()).toBe('Meenakshi Silks'));

  act(() => receiveSms('Seller 9876543210: 123456 is your code'));
  const checks = marketplace.calls.filter(({path}) => path === '/user/validate/otp');
  expect(checks).toHaveLength(1);
});

test.each(['constructor', 'enter_pin', undefined])(
  'a link that asks for the step %s leads to the first',
  async tab => {
    await openMarketplace();
    renderFeature('Login', Login, {screen: 'LoginHome', params: {tab}});
    expect(screen.getByText('NEXT')).toBeOnTheScreen();
    expect(screen.queryByLabelText('Back')).toBeNull();
  },
);
