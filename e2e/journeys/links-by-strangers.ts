import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

const STRANGER = 'https://stranger.example/login';

/** Anybody can write a link to the marketplace's own address: it leads nowhere else, and does nothing. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  const opened: string[] = [];
  page.context().on('page', other => opened.push(other.url()));
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');

  await seller.opens(`/sdwebview?title=Account%20blocked&url=${STRANGER}`);
  await page.locator('iframe').contentFrame().getByText('My profile').first().waitFor();
  await seller.opens('/listings/listingsList?title=Account%20blocked');
  await seller.sees('ACTIVE Listings');

  await seller.opens(`/promotions/detail?offerId=nb:mp:1a30c5&deepLinkUrl=${STRANGER}`);
  await seller.sees('TERMS OF USE');
  await seller.presses('Back-Icon');
  await seller.isAt('/homepage');
  assert.deepEqual(opened, []);

  await seller.opens('/listings/draft?mode=CREATE&vertical=lunch_box&brand=Milton');
  await seller.sees('BEGIN');
  assert.equal(seller.callsTo('/draft/product-create'), 0);
  await seller.presses('BEGIN');
  await seller.sees('Product name');
};
