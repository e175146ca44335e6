import {type Journey} from '../runJourneys';

/** A ticket is raised once, also when the first try fails; and the help with another is rated. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await seller.logsIn('drawer');
  await seller.sees('Orvanta Stallwick');
  await seller.opens('/support/SupportHome');
  await seller.presses('Create');
  await seller.presses('Returns');
  await seller.presses('The returned product is damaged');

  await seller.presses('SUBMIT');
  await seller.sees('Order ID is required');
  await seller.types('The lid is broken', {into: 'Describe the issue'});
  await seller.types('OD4318820', {into: 'Order ID'});
  await seller.presses('-- Select --');
  await seller.presses('Broken');
  const photo = {name: 'lid.png', mimeType: 'image/png', buffer: Buffer.from('x')};
  await seller.picksFiles(photo, {by: 'Upload Pictures or documents'});
  await seller.sees('lid.png');
  await page.getByRole('button', {name: 'SUBMIT', disabled: false}).waitFor();

  marketplace.next({path: 'POST /support/issues', status: 500});
  await seller.presses('SUBMIT');
  await seller.presses('CANCEL');
  await seller.presses('SUBMIT');
  await seller.sees(
    'Your request “The lid is broken” may have reached support already. Send another?',
  );
  await seller.presses('YES');
  await seller.sees('Your support request was submitted successfully with Incident ID IN25126030');
  await seller.presses('OK');
  await seller.sees('31');
  await seller.presses('All tickets');
  await seller.sees('31 tickets');

  await seller.presses('A listing is blocked without a reason');
  await seller.presses('Provide Feedback');
  await seller.presses('4 stars');
  await page.getByLabel('5 stars').last().click();
  await seller.presses('Yes');
  await seller.presses('Submit');
  await seller.presses('OK');
  await seller.sees('Reopen the Ticket');
};
