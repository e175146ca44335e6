import {type Journey} from '../runJourneys';

/** What the home screen tells is what the orders need, also after the seller has done some of it. */
export const journey: Journey = async ({seller}) => {
  const hasParcelsToHandOver = async (count: number) => {
    await seller.sees(`To Hand Over, ${count}`);
    // From 4 PM on they wait for tomorrow's pickup.
    await seller.page.getByText(new RegExp(`^${count} parcels are ready for`)).waitFor();
  };

  await seller.logsIn('demo');
  await hasParcelsToHandOver(5);

  await seller.presses('Orders');
  await seller.presses('DISPATCH');
  await seller.sees('Shipment is marked at Ready to Ship');
  await seller.presses('Home');
  await hasParcelsToHandOver(4);
};
