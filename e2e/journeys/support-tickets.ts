import {type Journey} from '../runJourneys';

/** From the help center to the tickets: one is found among many, another answered with two files. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await seller.logsIn('drawer');
  await seller.sees('Orvanta Stallwick');
  await seller.opens('/support');
  marketplace.next({path: '/support/home', status: 500});
  await page.frameLocator('iframe').getByText('My tickets').click();
  await seller.presses('RETRY');

  await seller.presses('Resolved / Closed');
  await seller.sees('25 tickets');
  await seller.scrollsTo("That's it for now.");
  await seller.presses('Filter');
  await seller.presses('Status');
  await page.getByRole('dialog').getByText('Resolved', {exact: true}).click();
  await seller.presses('Creation date');
  await seller.presses('Last 7 Days');
  await seller.presses('Apply');
  await seller.sees('1 ticket');
  await page.getByLabel('Filter, filters applied').waitFor();
  await seller.goesBack();

  await seller.presses('Pending with me');
  await seller.presses('The package size is refused');
  marketplace.next({path: '/support/attachments', body: {}});
  for (const name of ['box.png', 'ruler.png']) {
    const photo = {name, mimeType: 'image/png', buffer: Buffer.from('png')};
    await seller.picksFiles(photo, {by: 'Attach file'});
  }
  await seller.presses('Retry box.png');
  await seller.presses('Remove box.png');
  await seller.types('size < 40 & fine', {into: 'Reply'});
  await seller.goesBack();
  await seller.presses('CANCEL');
  await seller.presses('Send');
  await seller.sees('size < 40 & fine');
  await seller.sees('Pending with Orvanta');
  await seller.goesBack();
  await seller.seesNoMore('The package size is refused');
};
