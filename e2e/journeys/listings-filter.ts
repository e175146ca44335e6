import {type Journey} from '../runJourneys';

/** From all active listings to the few that matter, and back. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const panel = page.getByRole('dialog', {name: 'Sort & Filter'});
  const category = (name: string) => panel.getByRole('tab', {name, exact: true}).click();
  const apply = () => panel.getByText('Apply').last().click();
  const openPanel = () => page.getByLabel(/^Sort and filter/).click();

  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  marketplace.next({path: '/listings/search', status: 500});
  await seller.opens('/listings/listingsList?status=ACTIVE&title=Active');
  await seller.presses('Retry');
  await seller.sees('(109)');

  await openPanel();
  await category('Brand');
  await seller.types('dhwa', {into: 'Search Brand'});
  await panel.getByRole('checkbox', {name: 'Dhwani Beats'}).click();
  await category('Selling Price');
  await panel.getByLabel('Maximum Value').first().fill('1300');
  await apply();
  await seller.sees('(3)');
  await seller.sees('Sort and filter, filters applied');

  await openPanel();
  await panel.getByText('Clear All').click();
  await apply();
  await seller.sees('(109)');

  await seller.presses('Out of stock');
  await seller.sees('(12)');
  await openPanel();
  await category('Brand');
  await panel.getByRole('checkbox', {name: 'Chulha'}).click();
  await page.keyboard.press('Escape');
  await panel.waitFor({state: 'detached'});
  await seller.sees('(12)');

  marketplace.next({path: '/listings/filter/ACTIVE/vertical', status: 500});
  await openPanel();
  await category('Category');
  await panel.getByText('RETRY').click();
  await panel.getByRole('checkbox', {name: 'Home & Kitchen'}).click();
  await apply();
  await seller.sees('(5)');
};
