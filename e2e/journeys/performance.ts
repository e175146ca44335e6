import {type Journey} from '../runJourneys';

/** From the own tiers, once they can be had, to what holds them down, and to what buyers say. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  await seller.sees('To Pack');
  marketplace.next({path: '/metrics/v2', status: 500, body: {}});
  await seller.opens('/performance');
  await seller.presses('RETRY');
  await seller.sees('Service Quality Tier');

  await seller.opens('/metrics/detail/SALES');
  await seller.sees('in the last 7 days');
  marketplace.next({path: '/metrics/widget/SALES', delay: 1_000});
  await seller.presses('Kitchen');
  await page.getByLabel('Select time range').first().click();
  await page.getByRole('radio', {name: 'Last 13 days'}).click();
  await seller.sees('in the last 13 days');
  await page.getByRole('radio', {name: 'Kitchen', checked: true}).waitFor();
  await page
    .getByLabel(/^\d+ \w+: \d+ Units$/)
    .first()
    .waitFor();

  marketplace.next({path: '/metrics/widget/SALES', status: 500, body: {}});
  await seller.presses('Fashion');
  await seller.sees('Error applying filter');
  await seller.presses('OK');
  await page.getByRole('radio', {name: 'Kitchen', checked: true}).waitFor();

  await seller.presses('Read the reviews');
  await seller.sees('23 reviews in the last month');
  marketplace.next({path: '/PRODUCT_REVIEW', status: 500, body: {}});
  for (const outcome of ['Could not load more reviews.', 'Show more...']) {
    await seller.scrollsTo('Show more...');
    await seller.presses('Show more...');
    await seller.sees(outcome);
  }
  await seller.scrollsTo('Show more...');
  await seller.presses('Show more...');
  await seller.seesNoMore('Show more...');
  await seller.presses('Back-Icon');
  await seller.sees('Sales');
};
