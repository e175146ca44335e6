import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** Says what a sale should bring in, and sees which price that needs. */
export const journey: Journey = async ({seller, marketplace}) => {
  const field = {into: 'Update Bank Settlement'};
  await seller.logsIn('payout');
  await seller.sees('Your Dashboard');
  await seller.opens('/price-reco?insightTag=ALL&defaultModel=ALL');

  // The range comes late: a press on "ignore" that is under way by then must not accept the price.
  const placeOfIgnore = async () =>
    (await seller.page.getByText('IGNORE WITH REASON').boundingBox())!.y;
  marketplace.next({path: 'getAverageSettlementPrice', delay: 2_000, times: 2});
  await seller.presses('Edit');
  const before = await placeOfIgnore();
  await seller.sees('Recommended Settlement Range: ₹1,289.24 to ₹1,428.20');
  assert.equal(await placeOfIgnore(), before);

  await seller.presses('SEE RATE CARD DETAILS');
  const belowCard = await placeOfIgnore();
  marketplace.next({path: 'SellerAppPriceRecoSettlementData', delay: 2_000});
  await seller.types('1300', field);
  await seller.seesNoMore('HIDE RATE CARD DETAILS');
  assert.equal(await placeOfIgnore(), belowCard);
  await seller.presses('HIDE RATE CARD DETAILS');

  await seller.types('1500', field);
  await seller.sees(
    'Please input a settlement within the recommended range: ₹1,289.24 to ₹1,428.20',
  );
  await seller.types('1400', field);
  await seller.sees('₹1,813');
  await seller.presses('ACCEPT NEW PRICE');
  await seller.sees('New listing price applied');
  await seller.seesNoMore('SAR-101-MAR');

  // What was decided is not opened again.
  await seller.page.evaluate(() => window.history.forward());
  await seller.page.waitForTimeout(1000);
  await seller.seesNoMore('ACCEPT NEW PRICE');
};
