import {type Journey} from '../runJourneys';

/** Prices by tag, strategy, value tag and filter: one is applied from its settlement, one ignored, one changed. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  await seller.opens('/price-reco');
  await seller.sees('LNB-101-3TIE');
  await seller.presses('Select Value Tag, All Tags');
  await page.getByText(/^Saver Deal \(/).click();
  await seller.seesNoMore('Hot Deal  ❯');
  await seller.presses('Win Buy Now filter');
  await seller.presses('All Pricing Strategies filter');
  await seller.sees('In Carts');

  await seller.presses('Sort and filter');
  await seller.presses('Brand');
  await seller.presses('Rasoi Ratna');
  await seller.presses('Apply');
  await seller.sees('Sort and filter, filters applied');

  await seller.presses('₹329.64');
  await seller.presses('Apply ₹427 as Listing Price');
  await seller.presses("Don't show this message again");
  await seller.presses('ACCEPT');
  await seller.sees('New listing price applied');
  await seller.seesNoMore('LNB-101-3TIE');

  await seller.presses('Edit');
  await seller.presses('IGNORE WITH REASON');
  await seller.presses('Planning to opt for promotions.');
  await seller.presses('SUBMIT');
  await seller.seesNoMore('LNB-103-4TIE');

  // Found by its SKU; what another price brings in shows before it is taken.
  await seller.presses('Search');
  await seller.types('LNB', {into: 'Search for Product Title / SKU ID'});
  await page.keyboard.press('Enter');
  await seller.sees('No items found.');
  await seller.presses('SKU ID filter');
  await seller.presses('Edit');
  await seller.types('400', {into: 'New Listing Price'});
  await seller.sees('₹308.80');
  await seller.presses('SEE RATE CARD DETAILS');
  await seller.presses('Local');
  await seller.sees('GST on Commission Fee');
  marketplace.next({path: 'insightUpdate', status: 500});
  await seller.presses('ACCEPT NEW PRICE');
  await seller.sees('Failed to apply New Listing Price');
  await seller.presses('Edit');
  await seller.types('400', {into: 'New Listing Price'});
  await seller.presses('ACCEPT NEW PRICE');
  await seller.sees('New listing price applied');

  // Of a price that didn't arrive the seller reads above the message, not beneath it.
  await seller.opens('/price-reco');
  await seller.sees('Accept');
  const accept = page.getByText('Accept', {exact: true}).nth(2);
  const message = page.getByText(/^No connection/);
  const topOf = async (shown: typeof accept) => (await shown.boundingBox())!.y;
  const atTheEnd = page.viewportSize()!.height - 50;
  await page.mouse.move(100, 500);
  await page.mouse.wheel(0, (await topOf(accept)) - atTheEnd);
  await seller.rests();
  marketplace.next({path: 'insightUpdate', lose: 'call'});
  await accept.click();
  await message.waitFor();
  while ((await topOf(accept)) > (await topOf(message))) await page.waitForTimeout(100);
};
