import {showBarcode} from '../camera';
import {HURRY} from '../inVillage';
import {type Journey} from '../runJourneys';

/** A campaign and a claim on a bad line: nobody waits for a look that only renews, and nothing is sent twice. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await showBarcode(page, 'RTN61019');
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  await seller.rests();
  page.setDefaultTimeout(HURRY);

  // What may have been saved is not saved twice unasked.
  await seller.follows('pla');
  await seller.presses('New Campaign');
  await seller.presses('ACCEPT');
  await seller.types('Pongal Offers', {into: 'Campaign Name'});
  await seller.presses('Select Listings');
  await seller.sees('Steel Lunch Box (3 Tiers)');
  await page.getByRole('checkbox').first().click();
  await seller.presses('REVIEW');
  await seller.presses('CONFIRM');
  await seller.sees('1 Listing');
  marketplace.next({path: '/pla/campaigns/create', status: 502});
  await seller.presses('NEXT');
  await page.getByRole('button', {name: 'NEXT', disabled: false}).click();
  await seller.presses('YES');

  // Who has paid and got no answer can pay again at once.
  await seller.sees('Budget Type');
  await page.getByText('NEXT', {exact: true}).last().click();
  await seller.sees('Payment BreakDown');
  marketplace.next({path: '/pla/CAMPAIGN/toggle', lose: 'call'});
  marketplace.next({path: 'GET /pla/wallet', lose: 'line', times: 2});
  await seller.presses('PAY & CREATE');
  await seller.sees('No connection. Please check your network and try again.');
  await seller.presses('PAY & CREATE');
  await seller.sees('Campaign was created successfully');

  // A photo that got lost is sent once more by itself.
  await seller.follows('tvg');
  await seller.presses('Create');
  await seller.presses('OK');
  await seller.sees('Deep Kadhai with Glass Lid (3 Litres)');
  marketplace.next({path: '/uploadTvgClaimFile', lose: 'call'});
  await page.getByText('Upload', {exact: true}).filter({visible: true}).first().click();
  const photo = {name: 'label.png', mimeType: 'image/png', buffer: await page.screenshot()};
  await Promise.all([
    page.waitForEvent('requestfinished', call => call.url().endsWith('/uploadTvgClaimFile')),
    seller.picksFiles(photo, {by: 'Upload photo from Gallery'}),
  ]);
};
