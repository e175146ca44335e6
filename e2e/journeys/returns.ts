import {type Journey} from '../runJourneys';

/** What arrives today at which warehouse, and from a return to its order and back. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  // Which tabs the returns have is settled when they open.
  await seller.gets('/user/configuration/features_config');
  await seller.presses('Orders');

  marketplace.next({path: '/user/location/pickup', status: 500});
  marketplace.next({path: 'Post_returns_getReturnsData', delay: 1500});
  await seller.presses('Returns');
  await seller.presses('RETRY');
  await seller.presses('Peenya Godown, warehouse selected');
  await seller.presses('Jayanagar Shop');
  await seller.sees('Expected Trundo returns: 1.');
  await page.waitForTimeout(1500);
  await seller.sees('Expected Trundo returns: 1.');

  await seller.presses('Search returns');
  const field = page.getByPlaceholder('Return/item/Tracking Id');
  await field.fill('RTN61155');
  await field.press('Enter');
  await seller.presses('Embroidered Cushion Covers, Set of 5 (Blue)');
  await seller.sees('Return ID: RT5355');
  await seller.presses('VIEW ORDER DETAILS');
  await seller.sees('Delivered');
  await seller.presses('Back');
  await seller.sees('Return ID: RT5355');
  await seller.goesBack();
  await seller.goesBack();
  await seller.sees('Expected Trundo returns: 1.');

  await seller.opens('/returns/detail');
  await seller.sees('Expected Trundo returns: 6.');
  await seller.opens('/returns/search');
  await seller.sees('RTN61155');
  await seller.presses('Back');
  await seller.sees('Expected Trundo returns: 6.');
};
