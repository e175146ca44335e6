import {inVillage} from '../inVillage';
import {type Journey} from '../runJourneys';

/**
 * A morning's work on a line as it is in a village: an order goes, another one gets its label, a price
 * falls and a buyer an answer. Nothing is lost, done twice or called what it isn't.
 */
export const journey: Journey = async ({seller, marketplace}) => {
  const {waitsFor, presses, does} = inVillage(seller);
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  marketplace.setLine('village');

  await seller.opens('/orders');
  await does('DISPATCH', 'Shipment is marked at Ready to Ship');
  await presses('CREATE LABEL');
  await waitsFor('IMEI 1 for Vega One 5G Phone (128 GB, Blue)');
  await seller.types('356938035643809', {into: 'IMEI 1 for Vega One 5G Phone (128 GB, Blue)'});
  await seller.types('18', {into: 'Length (in cms)'});
  await seller.types('10', {into: 'Breadth (in cms)'});
  await seller.types('6', {into: 'Height (in cms)'});
  await seller.types('0.5', {into: 'Weight (in kgs)'});
  await seller.page.getByRole('button', {name: 'Create Label'}).click();
  await waitsFor('Invoice created successfully');

  await seller.opens('/listings/listingsList?status=ACTIVE');
  await presses('Steel Lunch Box (3 Tiers)');
  await presses(/^Listing Price, .*EDIT$/);
  await waitsFor('Your selling price');
  await seller.types('400', {into: 'Your selling price'});
  await does('Save', 'Price Edit Successful');
  await presses('Back-Icon');
  await waitsFor('Listing Price, ₹400, EDIT');

  await presses('Buyer Questions');
  await presses('Show more');
  await presses('How heavy is it?');
  await waitsFor('Your answer');
  await seller.types('700 grams', {into: 'Your answer'});
  await does('Submit', '7/25 questions');

  // What the marketplace has got of it.
  marketplace.setLine('good');
  await seller.opens('/buyer-qns');
  await seller.sees('24 Questions');
  await seller.opens('/orders');
  await seller.presses('SHIP');
  await seller.sees('5 Orders');
};
