import assert from 'node:assert/strict';
import {HURRY} from '../inVillage';
import {type Journey} from '../runJourneys';

/** A seller in a hurry on a bad line waits for nothing but what he needs, and nothing stands in his way. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  await page.setViewportSize({width: 360, height: 640});

  // One press of LOG IN is enough.
  marketplace.next({path: '/user/validate/otp', lose: 'call'});
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  await seller.rests();
  page.setDefaultTimeout(HURRY);

  // The prices don't wait for their groups and strategies.
  marketplace.next({path: 'GetInsightTags', lose: 'line'});
  marketplace.next({path: 'GetInsightBuckets', lose: 'line'});
  await seller.follows('price-reco');
  await seller.presses('Accept');

  // What is said of a lost call doesn't lie on the button for as long as that is pressed.
  await seller.presses("Don't show this message again");
  await seller.presses('ACCEPT');
  await seller.seesNoMore('LNB-101-3TIE');
  await seller.seesNoMore('New listing price applied');
  marketplace.next({path: 'insightUpdate', lose: 'call'});
  const accept = page.getByText('Accept', {exact: true}).first();
  const {x, y} = (await accept.boundingBox())!;
  for (let press = 0; await page.getByText('LNB-103-4TIE').isVisible(); press++) {
    assert.ok(press < 10, 'ACCEPT takes no press');
    await page.touchscreen.tap(x, y);
    await page.waitForTimeout(1_000);
  }

  // A hanging call is asked once more.
  await seller.follows('orders');
  await seller.sees('CREATE LABEL');
  await seller.rests();
  marketplace.next({path: '/invoice_info', lose: 'line'});
  await seller.presses('CREATE LABEL');
  await seller.types('356938035643809', {into: 'IMEI 1 for Vega One 5G Phone (128 GB, Blue)'});
  await seller.types('18', {into: 'Length (in cms)'});
  await seller.types('10', {into: 'Breadth (in cms)'});
  await seller.types('6', {into: 'Height (in cms)'});
  await seller.types('0.5', {into: 'Weight (in kgs)'});

  // What was packed can be printed before the list has come anew.
  marketplace.next({path: '/orders/search', lose: 'line'});
  await page.getByRole('button', {name: 'Create Label'}).click();
  await seller.sees('Invoice created successfully');
  await seller.presses('Back-Icon');
  const nextLabel = page.getByText(/^(CREATE|PRINT) LABEL$/).filter({visible: true});
  await nextLabel.first().and(page.getByText('PRINT LABEL')).waitFor();

  // Nobody waits for the form of a price that was saved.
  await seller.follows('listings/listingsList?status=ACTIVE');
  await seller.presses('Steel Lunch Box (4 Tiers)');
  const form = page.waitForRequest(/edit\/form\/PRICING/);
  await page.getByLabel(/^Listing Price, .*EDIT$/).click();
  await seller.types('500', {into: 'Your selling price'});
  const [listing] = (await form).url().split('/').slice(-1);
  marketplace.next({path: `PRICING/listingCard/${listing}`, lose: 'line'});
  await seller.presses('Save');
  await seller.sees('Price Edit Successful');
  await seller.presses('Back-Icon');
  await seller.sees('Listing Price, ₹500, EDIT');

  // Whether an answer has arrived is looked for everywhere at once.
  await seller.follows('buyer-qns/BuyerQnsList');
  await seller.presses('Steel Lunch Box (3 Tiers)');
  await seller.types('700 grams', {into: 'Your answer'});
  marketplace.next({path: 'POST /buyersQuestions/question/ASSIGNED', status: 502});
  marketplace.next({path: '/question/IN_REVIEW', lose: 'line'});
  await Promise.all([page.waitForRequest(/question\/APPROVED/), seller.presses('Submit')]);
};
