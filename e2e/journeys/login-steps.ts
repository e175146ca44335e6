import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** Back and forth between the steps, from links and after a reload. */
export const journey: Journey = async ({seller}) => {
  const keepsAccountName = async (name: string) => {
    await seller.sees('Log In');
    assert.equal(await seller.page.getByLabel('email-input').inputValue(), name);
  };

  await seller.opens('/forgot_password');
  await seller.sees('Forgot Password');
  await seller.presses('Back');
  await seller.sees('Log In');

  await seller.types('new@shop.test', {into: 'Enter your username'});
  await seller.presses('NEXT');
  await seller.sees('You have not set password to your account yet.');
  await seller.presses('GO TO LOGIN');
  await keepsAccountName('new@shop.test');

  await seller.types(' 9876543210 ', {into: 'Enter your username'});
  await seller.presses('NEXT');
  await seller.presses('Edit');
  await keepsAccountName(' 9876543210 ');
  await seller.presses('NEXT');
  await seller.types('Seller@1', {into: 'Enter password'});
  await seller.presses('LOG IN');
  await seller.sees('Enter OTP');
  await seller.presses('Back');
  await seller.sees('Welcome');
  await seller.presses('Back');
  await keepsAccountName(' 9876543210 ');

  await seller.presses('Register for New Account');
  await seller.page.frameLocator('iframe').getByText('Become a seller').waitFor();
  await seller.goesBack();
  await keepsAccountName(' 9876543210 ');

  await seller.opens('/');
  await seller.presses('NEXT');
  await seller.sees('Welcome');
  await seller.reloads();
  await keepsAccountName(' 9876543210 ');
};
