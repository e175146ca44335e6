import {type Journey} from '../runJourneys';

/** A seller looks what a lower price would bring in, sells at it, and finds it on the listing. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  await seller.opens('/listings/listingsList?status=ACTIVE');
  await seller.presses('Steel Lunch Box (3 Tiers)');
  await page.getByLabel(/^Listing Price, .*EDIT$/).click();
  await seller.presses('What you earn at this price');
  await seller.sees('₹335.24');

  await seller.types('', {into: 'Your selling price'});
  await seller.presses('Save');
  await seller.sees('This field is mandatory');
  await seller.types('400', {into: 'Your selling price'});
  await seller.presses('Cash on Delivery');
  await seller.sees('₹273.74');
  await seller.presses('Save');
  await seller.sees('Price Edit Successful');
  await seller.presses('Back-Icon');
  await seller.sees('Listing Price, ₹400, EDIT');
};
