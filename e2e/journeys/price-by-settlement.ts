import {type Journey} from '../runJourneys';

/** Says what a sale should bring in, and sees which price that needs. */
export const journey: Journey = async ({seller}) => {
  const field = {into: 'Update Bank Settlement'};
  await seller.logsIn('payout');
  await seller.sees('Your Dashboard');
  await seller.opens('/price-reco?insightTag=ALL&defaultModel=ALL');
  await seller.presses('Edit');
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
