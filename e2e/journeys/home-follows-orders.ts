import {type Journey} from '../runJourneys';

/** What the home screen tells is what the orders need, also after the seller has done some of it. */
export const journey: Journey = async ({seller}) => {
  const hasParcelsToHandOver = (count: number) => seller.sees(`To Hand Over, ${count}`);

  await seller.logsIn('demo');
  await hasParcelsToHandOver(5);
  await seller.sees('5 parcels are ready for the 4 PM pickup');

  await seller.presses('Orders');
  await seller.presses('DISPATCH');
  await seller.sees('Shipment is marked at Ready to Ship');
  await seller.presses('Home');
  await seller.sees('4 parcels are ready for the 4 PM pickup');
  await hasParcelsToHandOver(4);
};
