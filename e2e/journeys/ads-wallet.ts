import {type Page} from 'playwright-core';
import {phone} from '../chromium';
import {type Journey} from '../runJourneys';

/**
 * Money for ads from the bank, which first declines and is then paid after a look back at the app, and
 * from what buyers have paid in cash.
 */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  const inDrawer = (text: string) => page.getByRole('dialog').getByText(text, {exact: true});
  const openBank = async () => {
    const opening = page.context().waitForEvent('page');
    const [bank] = await Promise.all([opening, seller.presses('GO TO THE BANK')]);
    await seller.turnsTo('something else');
    return bank;
  };
  const press = async (bank: Page, button: string) => {
    await seller.turnsTo('something else');
    await bank.getByText(button).click();
    await bank.waitForURL(/payment\/(success|failed)/);
    await bank.close();
    await seller.turnsTo('the app');
  };

  await seller.logsIn('demo');
  await seller.sees('Home');
  await seller.opens('/pla');
  await seller.presses('Wallet Balance - ₹4.3K Action');
  await seller.presses('ADD MONEY Action');
  await seller.types('1,000', {into: 'Enter Amount'});
  await seller.sees('Should be greater than ₹1');
  await seller.types('1000', {into: 'Enter Amount'});
  await seller.presses('Add Via Netbanking');
  await press(await openBank(), 'DECLINE');
  await seller.goesBack();
  await seller.sees('Your last Transaction has been cancelled!');
  await seller.sees('CANCEL');
  await seller.types('1000.5', {into: 'Enter Amount'});
  await seller.presses('Add Via Netbanking');
  const bank = await openBank();
  await seller.turnsTo('the app');
  await seller.goesBack();
  await seller.sees('Your last Transaction has been cancelled!');
  await press(bank, 'PAY NOW');
  await seller.sees('Wallet Topup via NetBanking was Successful!');
  await seller.sees('₹5.25K');
  await seller.sees('+ ₹1,000.50');
  await seller.seesNoMore('Wallet Topup via NetBanking was Successful!');

  await seller.presses('ADD MONEY Action');
  await seller.types('500', {into: 'Enter Amount'});
  // What the keyboard leaves of a small phone.
  await page.setViewportSize({width: 360, height: 200});
  await seller.presses('ADD FROM COD BALANCE');
  await inDrawer('ADD MONEY').click();
  await page.setViewportSize(phone.viewport);
  await seller.sees('Wallet top up successful!');
  await seller.goesBack();
  await seller.sees('₹5.75K');
  await seller.presses('Topup - Net Banking');
  await seller.sees('Transaction Details');
  await seller.goesBack();
  await seller.goesBack();
  await seller.sees('Wallet Balance - ₹5.8K');
};
