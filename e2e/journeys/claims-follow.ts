import {type Journey} from '../runJourneys';

/** All claims page by page, and an answer to the marketplace's question, which needs two tries. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  await seller.sees('Home');
  await seller.opens('/tvg');
  await page.getByLabel('All Claims, 25').click();
  await seller.sees('Showing 10 tickets of 25');
  await seller.scrollsTo('CLM2612260139');
  await seller.sees('Showing 25 tickets of 25');
  await seller.presses('CLM2612260139');
  await seller.sees('More Details');
  await seller.presses('Back-Icon');
  await seller.sees('CLM2612260139');

  await seller.presses('Back-Icon');
  await page.getByLabel('Awaiting Seller Response, 3').click();
  await seller.presses('CLM2612260115');
  await seller.sees('It has been found.');
  await page.getByText('Orvanta', {exact: true}).last().click();
  const download = page.waitForEvent('download');
  await seller.presses('Download box & bill.pdf');
  await download;

  await seller.types('The box is in the photo', {into: 'Reply'});
  marketplace.next({path: 'updateTvgClaimConversation', status: 500});
  await seller.presses('Send');
  await page.getByText(/^No clear answer came/).waitFor();
  await seller.goesBack();
  await seller.presses('CANCEL');
  await seller.presses('Send');
  await seller.presses('YES');
  await seller.sees('IN PROCESSING');
  await seller.presses('Back-Icon');
  await seller.presses('Back-Icon');
  await page.getByLabel('Awaiting Seller Response, 2').waitFor();
};
