import {type Journey} from '../runJourneys';

/** Beside the listings: a price is accepted, a stock put into a warehouse, a minimum order set. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const tab = (name: string) => page.getByRole('tab', {name}).click();
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  await seller.opens('/listings/listingsList?status=ACTIVE&tabKey=PRICE_RECOMMENDATION');
  await seller.sees('LNB-101-3TIE');
  await page.getByText('Accept', {exact: true}).first().click();
  await seller.presses('ACCEPT');
  await seller.sees('New listing price applied');
  await seller.seesNoMore('LNB-101-3TIE');

  // The next page fails once; the cards before it stay.
  await seller.rests();
  marketplace.next({path: 'Metrics_insightSearch', status: 500});
  await seller.scrollsTo('RETRY');
  await seller.presses('RETRY');
  await seller.seesNoMore('RETRY');

  await tab('Stock Recommendations');
  await page.getByText('ACCEPT', {exact: true}).first().click();
  // Until the warehouses are there, there is none to put it into.
  await seller.sees('Select Warehouse Location');
  await seller.presses('Update');
  await seller.sees('Stock updated successfully');

  await tab('Minimum Order Quantity');
  // Of the first card: on the way to the last one ever more of them load.
  const card = page.getByText(/^MinOQ Price/).first();
  await card.locator('xpath=following::*[text()="ACCEPT"][1]').click();
  await seller.sees('MinOQ successfully applied');
};
