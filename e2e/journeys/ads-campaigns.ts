import {type Journey} from '../runJourneys';

/** From what all ads earn down to one listing that burns money, and back by search. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  await seller.sees('Home');
  await seller.opens('/pla');
  await seller.sees('13 Campaigns');
  await seller.sees('Overall ROI');

  marketplace.next({path: 'pla/campaigns/performance', status: 500, body: {message: 'No figures'}});
  await seller.presses('Life Time, date range');
  await seller.presses('Last week');
  await seller.sees('No figures');
  await seller.presses('Retry');
  await seller.sees('Overall ROI');

  await seller.presses('Winter Bestsellers');
  await seller.presses('PAUSE Action');
  await seller.sees('RESUME Action');
  await seller.presses('Lunch box');
  await seller.presses('Steel Lunch Box (3 Tiers)');
  await seller.sees('Listing Details');
  await seller.presses('PAUSE Action');
  await seller.sees('RESUME Action');
  await seller.presses('Back-Icon');
  await seller.sees('Paused');
  await seller.goesBack();
  await seller.goesBack();
  await seller.presses('Paused filter');
  await seller.sees('3 Campaigns');
  await seller.sees('Winter Bestsellers');

  await seller.presses('Search Campaign');
  const field = page.getByPlaceholder('Search by Campaign Name');
  await field.fill('boost');
  await field.press('Enter');
  await seller.sees('2 Campaigns');
  marketplace.next({path: 'pla/campaigns', status: 500, times: 1});
  await seller.presses('Completed filter');
  await seller.presses('RETRY');
  await seller.sees('1 Campaign');
  await seller.presses('Weekend Boost 2');
  await seller.presses('DELETE Action');
  await seller.sees('0 Campaigns');
  await seller.presses('Clear');
  await seller.presses('boost');
  await seller.sees('No items found.');
};
