import {type Locator} from 'playwright-core';
import {showBarcode} from '../camera';
import {inVillage} from '../inVillage';
import {type Journey} from '../runJourneys';

/**
 * An afternoon's work on a line as it is in a village: money for ads, and a claim with its photos. Both
 * arrive once, and whole.
 */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const {waitsFor, presses, does} = inVillage(seller);
  const adds = async (upload: Locator, ...names: string[]) => {
    const buffer = await page.screenshot();
    await upload.click();
    const photos = names.map(name => ({name, mimeType: 'image/png', buffer}));
    await seller.picksFiles(photos, {by: 'Upload photo from Gallery'});
  };

  await showBarcode(page, 'RTN61019');
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  marketplace.setLine('village');

  await seller.opens('/pla');
  await presses(/^Wallet Balance/);
  await presses('ADD MONEY Action');
  await seller.types('500', {into: 'Enter Amount'});
  await presses('ADD FROM COD BALANCE');
  await page.getByRole('dialog').getByText('ADD MONEY', {exact: true}).click();
  await waitsFor('Wallet top up successful!');

  await seller.opens('/tvg');
  await presses('Create');
  await presses('OK');
  await waitsFor('Deep Kadhai with Glass Lid (3 Litres)');
  await page.getByLabel(/^Type of product/).click();
  await presses('Main Product');
  await page.getByLabel(/^Type of issue/).click();
  await presses('Damaged');
  await seller.types('The lid is broken', {into: 'Type something'});
  const upload = page.getByText('Upload', {exact: true}).filter({visible: true});
  await adds(upload.first(), 'label.png');
  await adds(upload.last(), 'front.png', 'back.png');
  await does('Submit', 'TVG Claim Submitted');

  // What the marketplace has got of it.
  marketplace.setLine('good');
  await seller.opens('/pla');
  await seller.sees('Wallet Balance - ₹4.8K');
  await seller.opens('/tvg');
  await page.getByLabel('In Processing, 7').waitFor();
};
