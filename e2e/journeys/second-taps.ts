import assert from 'node:assert/strict';
import {type Request} from 'playwright-core';
import {type Journey} from '../runJourneys';

/** Between both taps, and until the server gets the call of the first one, in milliseconds. */
const hurries = [
  [200, 0],
  [400, 300],
  [600, 0],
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
};
