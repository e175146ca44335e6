import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** From the link of a mail to a new password, past an old link and refusals. */
export const journey: Journey = async ({seller, marketplace}) => {
  const path = '/user/reset_password';

  await seller.opens('/login/resetPassword?token=expired');
  await seller.presses('RESEND LINK');
  await seller.sees('Forgot Password');

  await seller.opens('/sell-online/resetPassword?token=good');
  await seller.sees('Set New Password');
  assert(!seller.page.url().includes('good'), 'The address gives the token away');

  const types = async (password: string) => {
    await seller.types(password, {into: 'Enter new password'});
    await seller.types(password, {into: 'Confirm new password'});
  };
  await types('Seller@1');
  await seller.presses('Submit');
  await seller.sees('Please choose a password you have not used before');

  await types('Naya#Saal27');
  marketplace.next({path, status: 500, body: {}});
  await seller.presses('Submit');
  await seller.sees('Oops! Something went wrong.');
  marketplace.next({path, body: {error_code: 'BUSY'}});
  await seller.presses('Submit');
  await seller.sees('Failed to reset password, please retry');

  await seller.presses('Submit');
  await seller.sees('Password Reset Successfully');
  await seller.logsIn('demo', 'Naya#Saal27');
  await seller.sees('Orders');
};
