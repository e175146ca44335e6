import {type Journey} from '../runJourneys';

/** Every call of the login fails in every way; the seller reads why and goes on with what is typed. */
export const journey: Journey = async ({seller, marketplace}) => {
  const context = seller.page.context();

  async function failsOnce(
    path: string,
    button: string,
    withoutMessage = 'Something went wrong! Please try again later',
  ) {
    marketplace.next({path, status: 500, body: {message: `${path} is being repaired`}});
    await seller.presses(button);
    await seller.sees(`${path} is being repaired`);

    marketplace.next({path, status: 500, body: {}});
    await seller.presses(button);
    await seller.sees(withoutMessage);

    await context.setOffline(true);
    await seller.presses(button);
    await seller.sees('No connection. Please check your network and try again.');
    await context.setOffline(false);
    await seller.presses(button);
  }

  await seller.opens('/login?tab=forgot_password');
  await seller.types('asha@shop.test', {into: 'email input'});
  await failsOnce('/user/forgot_password', 'SEND LINK');
  await seller.presses('GO TO LOGIN');

  await seller.types('9876543210', {into: 'Enter your username'});
  await failsOnce('/user/checkeligibility', 'NEXT', 'Something went please retry');
  await seller.types('Seller@1', {into: 'Enter password'});
  await failsOnce('/user/validate/credentials', 'LOG IN');
  await seller.page.getByLabel('OTP digit 1 of 6').fill('123456');
  await failsOnce('/user/validate/otp', 'Submit');
  await seller.sees('Orders');
};
