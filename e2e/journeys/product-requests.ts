import {type Journey} from '../runJourneys';

/** Drafts are gone on with, given up and found again; a product on sale is changed. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await seller.opens('/listings');
  await seller.presses('IN PROGRESS LISTINGS');
  await seller.presses('Draft');
  await seller.sees('(3)');
  await seller.presses('Sort and filter, filters applied');
  // Beneath it lies the way to delete requests.
  await seller.pressesTwice('Apply', 400);
  await seller.presses('CONTINUE');
  await seller.presses('Ok! Got It');
  await seller.types('Lunch Box for Two', {into: 'Product name'});
  await seller.goesBack();
  await seller.presses('SAVE AND EXIT');
  await seller.presses('Draft');
  await seller.sees('Lunch Box for Two');

  await seller.presses('Delete requests');
  await seller.presses('Delete Deep Kadhai with Glass Lid');
  marketplace.next({path: '/listings/draft/DRS11004', status: 500});
  await seller.presses('DELETE');
  await seller.presses('RETRY');
  await seller.sees('Listing deleted successfully');
  await seller.seesNoMore('Deep Kadhai with Glass Lid');
  await seller.presses('Back-Icon');
  await seller.presses('Draft');
  await seller.sees('(13)');

  await seller.presses('Search');
  const field = seller.page.getByPlaceholder('Search by SKU ID');
  await field.fill('BED-102');
  await field.press('Enter');
  await seller.presses('Product Edit Request');
  await seller.sees('Cotton Bedsheet with Two Pillow Covers');

  await seller.opens('/listings/listingsList?status=ACTIVE');
  await seller.presses('Steel Lunch Box (3 Tiers)');
  await seller.presses('Catalogue');
  await seller.presses('Edit Mandatory attributes');
  await seller.sees('Edit Your Listing');
  await seller.page.getByRole('tab', {name: 'Product Details', selected: true}).waitFor();
  await seller.presses('SEND TO QC');
  await seller.sees('Listing sent to QC successfully');
  await seller.page.getByRole('tab', {name: 'Product Edit Request', selected: true}).waitFor();
  await seller.sees('(3)');
};
