import {type Journey} from '../runJourneys';

/** A first campaign, from the terms to the money that its wallet is short of. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  const baseBid = page.getByLabel('Base Bid', {exact: true});
  const inDrawer = (text: string) => page.getByRole('dialog').getByText(text, {exact: true});

  await seller.logsIn('demo');
  await seller.sees('Home');
  await seller.opens('/pla');
  await seller.presses('New Campaign');
  await seller.presses('SKIP');
  await seller.sees('Please accept Terms and Conditions for creating an Ads Campaign');
  await seller.presses('Back-Icon');
  await seller.presses('New Campaign');
  await seller.presses('Terms & Conditions');
  await page.frameLocator('iframe').getByText('Terms of advertising').waitFor();
  await page.getByRole('dialog').getByLabel('Back-Icon').click();
  await seller.presses('ACCEPT');

  await seller.types('Pongal Offers', {into: 'Campaign Name'});
  await seller.presses('Select Listings');
  await seller.presses('Show Listings Search');
  const field = page.getByPlaceholder('Enter Product title / SKU / OSN');
  await field.fill('lunch');
  await field.press('Enter');
  await seller.sees('(5)');
  for (const place of [0, 1, 2]) await page.getByRole('checkbox').nth(place).click();
  await seller.presses('REVIEW');
  await seller.presses('REMOVE');
  await seller.sees('2 Selected');
  await seller.presses('CONFIRM');
  await seller.sees('2 Listings');
  await seller.presses('NEXT');

  await seller.types('900', {into: 'Budget & Schedule'});
  await seller.sees('Total Campaign Budget has to be more than ₹1,000');
  await seller.types('5000', {into: 'Budget & Schedule'});
  await seller.presses('Lunch box, 2 Listings');
  await baseBid.fill('2');
  await seller.presses('Save');
  await seller.sees('Please check the errors in the form');
  await baseBid.fill('10');
  await seller.presses('increment value, Homepage');
  await seller.sees('₹11');
  await seller.presses('Save');
  await seller.presses('NEXT');

  await seller.sees('Amount Payable : ₹750 (Inc. Service Taxes)');
  await seller.sees('Homepage : ₹11');
  await seller.presses('ADD MONEY');
  await seller.presses('ADD FROM COD BALANCE');
  await inDrawer('ADD MONEY').click();
  await seller.sees('Wallet top up successful!');
  await seller.goesBack();
  await seller.sees('Amount Payable : ₹0 (Inc. Service Taxes)');
  await page.getByText('PAY & CREATE').dblclick();
  await seller.sees('Campaign was created successfully');
  await seller.sees('5 Campaigns');
  await seller.sees('Pongal Offers');
  await seller.sees('Wallet Balance - ₹0');
};
