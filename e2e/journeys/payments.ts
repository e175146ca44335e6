import {type Journey} from '../runJourneys';

/** From the next payment to its advertising, and from earlier months to one order item. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await seller.opens('/payments');
  await seller.sees('Next Payment');
  await page.getByText('Postpaid').first().click();
  await seller.sees('NEXT PAYMENT : POSTPAID');
  await page.getByLabel(/^Transactions:/).click();
  await seller.presses('Ads');
  await seller.presses('For: Winter Bestsellers campaign');
  await seller.presses('Marketplace Fees');
  await seller.sees('FEE DETAILS');
  await seller.presses('OK, GOT IT');
  for (const title of ['Charges', 'NEXT PAYMENT : POSTPAID', 'Next Payment']) {
    await seller.goesBack();
    await seller.sees(title);
  }

  const cleared = page.getByText(/^Cleared on:/);
  await page.getByRole('tab', {name: 'PREVIOUS PAYMENTS'}).click();
  // At its beginning a month has no payments.
  await seller.rests();
  marketplace.next({path: '/payments/settlements/', status: 500, body: {}});
  await page.getByLabel(/^Period:/).click();
  await page.getByRole('menuitem').nth(1).click();
  await seller.presses('Retry');
  await cleared.first().waitFor();
  await seller.scrollsTo("That's it for now.");
  await cleared.filter({visible: true}).last().click();
  await page
    .getByText(/^OI\d+/)
    .first()
    .click();
  await seller.sees('Bank Settlement');
  await seller.presses('MP Fees');
  await seller.sees('Forward Shipping Fee');
};
