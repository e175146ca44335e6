import {type Journey} from '../runJourneys';
import {png} from '../../sandbox/pictures/png';
import {drawings} from '../../sandbox/pictures/drawings';

/** A new product from its brand to the quality check, with a photo, one failure and a mistake. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await seller.opens('/listings/brandApprovalCheck?context=ORVANTA&vertical=lunch_box');
  await seller.presses('Rasoi Ratna');
  await seller.presses('CHECK BRAND');
  marketplace.next({path: '/listings/draft/metadata', status: 500});
  await seller.presses('CONFIRM AND NEXT');
  await seller.presses('RETRY');
  await seller.presses('Ok! Got It');

  await seller.presses('UPLOAD PHOTO');
  const buffer = Buffer.from(png(drawings.meeting));
  const photo = {name: 'lunch-box.png', mimeType: 'image/png', buffer};
  await seller.picksFiles(photo, {by: 'Gallery'});
  await seller.sees('Your photo');
  await seller.presses('Rotate');
  marketplace.next({path: '/listings/product-image', status: 500, body: {}});
  await seller.presses('Send');
  await seller.presses('RETRY');
  await seller.sees('REPLACE PHOTO');

  await seller.types('Office Lunch Box', {into: 'Product name'});
  await seller.presses('Colour, -- Select --');
  await seller.presses('Blue');
  await seller.seesNoMore('Multicolour');
  await seller.types('0.4', {into: 'Net weight'});
  await seller.types('LB-1', {into: 'Your SKU'});
  await seller.types('899', {into: 'MRP'});
  await seller.types('999', {into: 'Your selling price'});
  await seller.types('39241090', {into: 'HSN'});
  await seller.presses('SEND TO QC');
  await seller.sees('Please check the errors in the form');
  await seller.sees('The price is above the MRP');
  await seller.types('799', {into: 'Your selling price'});
  await seller.presses('SEND TO QC');
  await seller.presses('VIEW LISTINGS');
  await seller.sees('Listing sent to QC successfully');
  await seller.sees('SKU ID: LB-1');
};
