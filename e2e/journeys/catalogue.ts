import {refuseCamera, showBarcode} from '../camera';
import {type Journey} from '../runJourneys';

/** A book is found by its barcode and put on sale; another product needs an approval first. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await refuseCamera(page);
  await seller.opens('/listings/categorySearch');
  const field = page.getByPlaceholder('Search a Brand, OSN or Product URL');
  await field.fill('kilk');
  await seller.presses('Scan a label');
  await seller.sees('We need permission to use camera to scan ISBN');
  await field.and(page.locator('[value="kilk"]')).waitFor();

  await field.fill('kilkari');
  await field.press('Enter');
  await seller.presses('Sort and filter');
  await seller.presses('Electronics');
  await seller.presses('Apply');
  await seller.sees('No items found.');
  await seller.presses('Sort and filter, filters applied');
  await seller.presses('Clear All');
  await seller.presses('Apply');
  await seller.presses('Toy');
  await seller.presses('Pull-Along Wooden Elephant (Red)');
  await seller.presses('APPLY FOR BRAND APPROVAL');
  await seller.sees('Apply for Brand approval');

  await showBarcode(page, '9788172234980', 'EAN13');
  await seller.opens('/listings/categorySearch');
  await seller.presses('Scan a label');
  await seller.presses('Book');
  await seller.presses('The Monsoon Diaries (Paperback)');
  await seller.presses('START SELLING');
  await seller.sees('Price details');
  await seller.presses('Submit');
  await seller.sees('Please check the errors in the form');
  await seller.types('299', {into: 'Your selling price'});
  await seller.types('BOOK-1', {into: 'Your SKU'});
  await seller.types('12', {into: 'Stock'});
  await seller.presses('Fulfilment by, -- Select --');
  await seller.presses('Tallyo');
  await seller.presses('Tax code, -- Select --');
  await seller.presses('GST 0 %');
  await seller.presses('Find relevant HSN codes');
  await seller.presses('Select 49011010');
  await seller.presses('Submit');
  await seller.sees('Submitted for Quality check!');
};
