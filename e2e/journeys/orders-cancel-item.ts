import {type Journey} from '../runJourneys';

/** Of an order with two items and a free one, the item that is broken is cancelled; the rest ships. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo');
  await seller.presses('Orders');
  await seller.presses('Steel Lunch Box (3 Tiers)');
  await seller.sees('1 Freebie with the product');
  await seller.presses('Item 2');
  await seller.sees('Bluetooth Earphones (Navy)');

  await seller.presses('CANCEL');
  await seller.page.getByRole('checkbox', {name: 'Bluetooth Earphones (Navy)'}).click();
  await seller.presses('Confirm');
  await seller.presses('Product is damaged');
  await seller.sees('Shipment is marked as Cancelled');

  await seller.reloads();
  await seller.sees('Steel Lunch Box (3 Tiers)');
  await seller.seesNoMore('Item 2');
  await seller.opens('/orders?tab=archive');
  await seller.sees('28 Orders');
};
