import assert from 'node:assert/strict';
import {type Request} from 'playwright-core';
import {type Journey} from '../runJourneys';

/** Between both taps, and until the server gets the call of the first one, in milliseconds. */
const hurries = [
  [200, 0],
  [400, 300],
  [800, 0],
];

/** Where cards leave or change once they were dealt with, by which button, and what is sent then. */
const lists = [
  ['/orders', 'DISPATCH', '/mark_rts'],
  ['/listings/listingsList?status=ACTIVE&tabKey=MINOQ_RECOMMENDATION', 'ACCEPT', '/edit/form/'],
  ['/listings/listingsList?status=ACTIVE', 'Apply', '/recommendation'],
  [
    '/listings/listingsList?status=ACTIVE&tabKey=PRICE_RECOMMENDATION',
    'Ignore',
    'mutation insightUpdate',
  ],
  ['/price-reco', 'Ignore', 'mutation insightUpdate'],
  ['/growth/zentiq?initialRecoType=price_recommendation', 'Ignore', 'mutation insightUpdate'],
  ['/rewards', 'Save', 'mutation Rewards_save'],
];

/** Runs in the browser: presses what lies over a button just after that has moved. */
const pressOnceMoved = async (button: HTMLElement) => {
  const {top} = button.getBoundingClientRect();
  while (button.getBoundingClientRect().top === top) await new Promise(requestAnimationFrame);
  await new Promise(resolve => setTimeout(resolve, 100));
  const {x, y, width, height} = button.getBoundingClientRect();
  (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement).click();
};

/** What was tapped twice leaves, and the next card comes under the finger: it is not dealt with, too. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  let [change, delay, sent] = ['', 0, 0];
  const isChange = (request: Request) =>
    !!change && (request.url() + request.postData()).includes(change);
  await page.route('**', async route => {
    if (isChange(route.request())) {
      sent++;
      await page.waitForTimeout(delay);
    }
    await route.continue();
  });
  // On a small phone rows also move down, from above the gap.
  await page.setViewportSize({width: 360, height: 640});
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');

  for (const [place, button, call] of lists) {
    for (const [pause, until] of hurries) {
      marketplace.reset();
      await seller.opens(place);
      await seller.sees(button);
      if (place === '/rewards') {
        await seller.presses(button);
        await seller.presses('Saved');
      }
      await seller.rests();
      const {pathname} = new URL(page.url());
      [change, delay, sent] = [call, until, 0];
      await Promise.all([page.waitForRequest(isChange), seller.pressesTwice(button, pause)]);
      await seller.rests();
      assert.equal(sent, 1, `${button} at ${place}, tapped again after ${pause} ms`);
      await seller.isAt(pathname);
      change = '';
    }
  }

  // Beside an open menu lies what a second tap there would reach.
  await seller.opens('/orders');
  await seller.sees('DISPATCH');
  await seller.rests();
  const dispatch = page.getByText('DISPATCH', {exact: true}).first();
  await dispatch.click({trial: true});
  const {x, y} = (await dispatch.boundingBox())!;
  await seller.presses('Sort orders');
  await seller.sees('Order Date-Latest First');
  [change, delay, sent] = ['/mark_rts', 0, 0];
  await page.waitForTimeout(400);
  await page.touchscreen.tap(x, y);
  await page.waitForTimeout(500);
  await page.touchscreen.tap(x, y);
  await seller.rests();
  assert.equal(sent, 0, 'a parcel was dispatched beneath a menu');
  await dispatch.click();
  await seller.rests();
  assert.equal(sent, 1);

  // Whoever has waited over a second taps again just when the answer comes: other buttons are there now.
  marketplace.reset();
  await seller.opens('/orders');
  await seller.sees('DISPATCH');
  await seller.rests();
  [change, delay, sent] = ['/orders/shipments/', 1_300, 0];
  await seller.pressesTwice('DISPATCH', 1_900);
  await seller.rests();
  assert.equal(sent, 1, 'the next button took a tap that was meant for DISPATCH');

  // Rows also come under the finger when what stood above them goes, or a failure comes there.
  const nothing = {data: {metrics_insightSearch: null}};
  for (const answer of [
    {path: 'GetInsightImpact', body: nothing, delay: 2_000},
    {path: 'GetInsightBuckets', status: 500, delay: 2_000, times: 9},
  ]) {
    marketplace.next(answer);
    await seller.opens('/price-reco');
    await seller.sees('Ignore');
    [change, delay, sent] = ['mutation insightUpdate', 0, 0];
    await page.getByText('Ignore', {exact: true}).first().evaluate(pressOnceMoved);
    await seller.rests();
    assert.equal(sent, 0, 'a price that came under the finger was ignored');
    marketplace.reset();
  }

  await seller.opens('/orders/search');
  const field = page.getByPlaceholder('Enter Order ID/Item ID/Tracking ID');
  for (const text of ['towel', 'kadhai', 'lunch']) {
    await field.fill(text);
    await field.press('Enter');
    await seller.rests();
  }
  await field.fill('');
  await seller.pressesTwice('Remove lunch', 500);
  await seller.sees('Remove kadhai');
};
