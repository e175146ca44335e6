import {type Journey} from '../runJourneys';

/** The whole login without a mouse: each step takes the focus where the seller goes on. */
export const journey: Journey = async ({seller}) => {
  const {keyboard} = seller.page;
  const types = async (text: string, ...keys: string[]) => {
    await keyboard.type(text);
    for (const key of keys) await keyboard.press(key);
  };

  await seller.opens('/');
  await seller.sees('Log In');
  await types('demo', 'Enter');
  await seller.sees('Welcome');
  await types('', 'Escape');
  await seller.sees('Log In');
  await types('', 'Enter');
  await seller.sees('Welcome');

  await types('', 'Tab', 'Tab', 'Enter');
  await seller.sees('Forgot Password');
  await types('asha@shop.test', 'Enter');
  await seller.sees('OPEN GMAIL');
  await types('', 'Tab', 'Enter');
  await seller.sees('Log In');

  await seller.opens('/login/resetPassword?token=good');
  await seller.sees('Set New Password');
  await types('', 'Tab');
  await types('Naya#Saal27', 'Enter');
  await types('Naya#Saal27', 'Tab', 'Tab', 'Enter');
  await seller.sees('Password Reset Successfully');

  await seller.sees('Log In');
  await types('', 'Tab', 'Enter');
  await seller.sees('Welcome');
  await types('Naya#Saal27', 'Enter');
  await seller.sees('Orders');
};
