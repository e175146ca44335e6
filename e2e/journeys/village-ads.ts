import {inVillage} from '../inVillage';
import {type Journey} from '../runJourneys';

/** A campaign, made and paid for on a line as it is in a village: there is one, and it was paid once. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const {waitsFor, presses, does} = inVillage(seller);
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  marketplace.setLine('village');

  await seller.opens('/pla');
  await presses('New Campaign');
  await presses('ACCEPT');
  await seller.types('Pongal Offers', {into: 'Campaign Name'});
  await presses('Select Listings');
  await waitsFor('Steel Lunch Box (3 Tiers)');
  await page.getByRole('checkbox').first().click();
  await presses('REVIEW');
  await presses('CONFIRM');
  await waitsFor('1 Listing');
  await does('NEXT', 'Budget Type');
  await page.getByText('NEXT', {exact: true}).last().click();
  await waitsFor('Payment BreakDown', 'NEXT');
  await does('PAY & CREATE', 'Campaign was created successfully');

  marketplace.setLine('good');
  await seller.opens('/pla');
  await seller.sees('14 Campaigns');
  await seller.sees('Wallet Balance - ₹3.3K');
};
