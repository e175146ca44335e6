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
  const helper = new Seller(await page.context().newPage(), new URL(page.url()).origin);
  await helper.opens('/orders?sort_by=DISPATCH_BY_DATE');
  /** Somebody else in the shop goes on meanwhile. */
  const isAwayFor = async (time: string) => {
    await seller.turnsTo('something else');
    await helper.presses('DISPATCH');
    await helper.sees('Shipment is marked at Ready to Ship');
    await helper.seesNoMore('Shipment is marked at Ready to Ship');
    await page.clock.fastForward(time);
    await seller.turnsTo('the app');
  };

  await isAwayFor('05:00:00');
  await seller.sees('23 Orders');
  await seller.presses('Home');
  await seller.sees('To Hand Over, 4');
  await isAwayFor('00:10:00');
  await seller.sees('To Hand Over, 3');
};
