import {showBarcode} from '../camera';
import {type Journey} from '../runJourneys';

/** Runs in the browser: the camera's picture has come in. */
const isFilming = () => document.querySelector('video')?.readyState === 4;

/**
 * A parcel came back broken: from its label to the filed claim, over a line that fails twice, a notification
 * in between, and the end of the session.
 */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const uploadTile = page.getByText('Upload', {exact: true}).filter({visible: true});
  const choose = async (field: RegExp, option: string) => {
    await page.getByLabel(field).click();
    await seller.presses(option);
  };

  const opensClaims = async () => {
    await seller.logsIn('demo');
    await seller.sees('Home');
    await seller.opens('/tvg');
    await page.getByLabel('In Processing, 6').waitFor();
    await seller.presses('Create');
  };

  await showBarcode(page, 'RTN61019');
  await opensClaims();
  await seller.presses('OK');
  await seller.sees('Deep Kadhai with Glass Lid (3 Litres)');
  await choose(/^Type of product/, 'Main Product');
  await choose(/^Type of issue/, 'Damaged');
  await seller.types('The lid is broken', {into: 'Type something'});

  marketplace.next({path: '/uploadTvgClaimFile', status: 500});
  await uploadTile.first().click();
  await seller.presses('Take photo with camera');
  await page.waitForFunction(isFilming);
  await seller.presses('Take the photo');
  await seller.presses('Upload');
  await seller.sees('Image Upload Failed, in API');
  await page.getByLabel(/^Retry TVG_File/).click();

  await uploadTile.last().click();
  const buffer = await page.screenshot();
  const files = ['front.png', 'back.png'].map(name => ({name, mimeType: 'image/png', buffer}));
  await seller.picksFiles(files, {by: 'Upload photo from Gallery'});
  await page
    .getByLabel(/^Remove TVG_File/)
    .nth(2)
    .waitFor();

  await seller.follows('orders');
  await seller.sees('24 Orders');
  await seller.presses('Home');
  await seller.sees('Discard TVG Claim?');
  await seller.presses('Cancel');

  marketplace.next({path: 'createClaim', status: 471, body: {scenario: 'INVALID_SESSION'}});
  await seller.presses('Submit');
  await seller.sees('You have been logged out. Please log in again.');
  await opensClaims();
  await seller.sees('The lid is broken');
  await page
    .getByLabel(/^Remove TVG_File/)
    .nth(2)
    .waitFor();

  marketplace.next({path: 'createClaim', status: 500});
  await seller.presses('Submit');
  await seller.presses('Retry');
  await seller.sees('TVG Claim Submitted');
  // The page beneath the claims is another one: a browser lets nobody call off a step to it.
  await seller.goesBack();
  await page.getByLabel('In Processing, 7').waitFor();
};
