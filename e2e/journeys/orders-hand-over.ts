import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** Packed orders get their label on the box, leave the list and go along with the courier. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const opensPdf = async (name: RegExp, press: () => Promise<void>) => {
    const [saved, shown] = await Promise.all([
      page.waitForEvent('download'),
      page.waitForEvent('popup'),
      press(),
    ]);
    assert.match(saved.suggestedFilename(), name);
    await shown.close();
  };

  await seller.logsIn('demo');
  await seller.presses('Orders');
  await opensPdf(/^order_.*\.pdf$/, () => seller.presses('PRINT LABEL'));
  marketplace.next({path: '/label', status: 500});
  await seller.presses('PRINT LABEL');
  await seller.sees('Failed to download Label');

  const message = 'The buyer has cancelled it';
  marketplace.next({path: '/mark_rts', status: 400, body: {message}});
  await seller.presses('DISPATCH');
  await seller.sees(message);
  await page.getByText('DISPATCH', {exact: true}).first().dblclick();
  await seller.sees('Shipment is marked at Ready to Ship');
  assert.equal(seller.callsTo('/mark_rts'), 2);
  await seller.presses('SHIP');
  await seller.sees('5 Orders');
  await seller.presses('PENDING');

  await seller.presses('Download manifest');
  await seller.sees('Name: Sahyadri Logistics, Orders: 2, Pickup Slot: 4 PM - 6 PM');
  await seller.presses('Name: Neelgiri Express, Orders: 2, Pickup Slot: 4 PM - 6 PM');
  await opensPdf(/^manifest_S1_\d+\.pdf$/, () => seller.presses('Confirm'));
};
