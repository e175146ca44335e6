import {type Journey} from '../runJourneys';
import {Seller} from '../Seller';

/** In the afternoon the app tells how the shop stands by then, and not what it was in the morning. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  await page.clock.install();
  await seller.logsIn('demo');
  await seller.sees('To Hand Over, 5');
  await seller.presses('Orders');
  await seller.sees('24 Orders');
  await seller.turnsTo('something else');

  // Somebody else in the shop goes on.
  const helper = new Seller(await page.context().newPage(), new URL(page.url()).origin);
  await helper.opens('/orders');
  await helper.presses('DISPATCH');
  await helper.sees('Shipment is marked at Ready to Ship');

  await page.clock.fastForward('05:00:00');
  await seller.turnsTo('the app');
  await seller.sees('23 Orders');
  await seller.presses('Home');
  await seller.sees('To Hand Over, 4');
};
