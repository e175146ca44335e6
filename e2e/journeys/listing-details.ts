import {type Journey} from '../runJourneys';

/** From an order to its listing, through its parts and pictures, off sale, and back to the order. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo');
  await seller.sees('Orders');
  await seller.opens('/orders');
  await seller.presses('Steel Lunch Box (3 Tiers)');
  await seller.presses('VIEW LISTING');
  await seller.sees('Your selling price');

  await seller.presses('Catalogue');
  await seller.presses('Picture 2');
  await seller.sees('Catalog Images');
  await seller.presses('Picture 4 of 4');
  await seller.page.keyboard.press('Escape');
  await seller.seesNoMore('Catalog Images');

  await seller.presses('Pricing');
  await seller.presses('Status, Active, DEACTIVATE');
  await seller.presses('ARCHIVE');
  await seller.presses('Confirm');
  await seller.sees('Status, Archived, ACTIVATE');

  await seller.presses('Back-Icon');
  await seller.sees('Order Details');
};
