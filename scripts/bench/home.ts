/*
 * Measures how soon home stands after a login and how smoothly it scrolls. Each of five rounds
 * opens a page of its own and logs in step by step; a listener planted in the page just before the
 * last press leaves its notes in `window.figures`, and they come back as the whole time and the
 * part of it spent on calls. Only the last page goes on to the scrolling, and medians over the
 * rounds make the two login figures.
 */
import {type Page} from 'playwright-core';
import {Seller} from '../../e2e/Seller';
import {DEMO_PASSWORD} from '../../sandbox/sellers';
import {longestFrame, median, type Benchmark} from './benchmark';

const ROUNDS = 5;

interface Wait {
  startTime: number;
  responseEnd: number;
}

/** Notes how long after the next press the first figure is drawn, and the calls on the way to it. */
const watchForFigures = `addEventListener('click', ({timeStamp}) => {
  requestAnimationFrame(function look() {
    if (!document.querySelector('[aria-label^="Gross Revenue"]')) return requestAnimationFrame(look);
    const calls = performance.getEntriesByType('resource').filter(
      ({initiatorType, startTime}) => initiatorType === 'xmlhttprequest' && startTime > timeStamp,
    );
    window.figures = {after: performance.now() - timeStamp, calls: calls.map(call => call.toJSON())};
  });
}, {once: true, capture: true})`;

/** The time during which at least one call was under way. */
function timeOf(calls: Wait[]): number {
  // Calls are taken in the order of their start, and `waitedUntil` is the latest end so far, so an
  // overlap counts once. Calls from 100 to 300, 200 to 400 and 500 to 600 give 200 + 100 + 100 =
  // 400 ms; without calls it stays 0.
  let time = 0;
  let waitedUntil = 0;
  for (const {startTime, responseEnd} of calls.toSorted((a, b) => a.startTime - b.startTime)) {
    time += Math.max(0, responseEnd - Math.max(startTime, waitedUntil));
    waitedUntil = Math.max(waitedUntil, responseEnd);
  }
  return time;
}

async function logIn(page: Page, seller: Seller) {
  await seller.opens('/');
  await seller.types('demo', {into: 'Enter your username'});
  await seller.presses('NEXT');
  await seller.types(DEMO_PASSWORD, {into: 'Enter password'});
  // The listener is gone after the first click it meets, so it is set only after NEXT, which would
  // otherwise use it up.
  await page.evaluate(watchForFigures);
  await seller.presses('LOG IN');
  const figures = await page.waitForFunction('window.figures');
  const {after, calls} = (await figures.jsonValue()) as {after: number; calls: Wait[]};
  return {after, waiting: timeOf(calls)};
}

/** Down to the end of the dashboard and up again. */
async function scrollDashboard(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  const scroll = (yDistance: number) =>
    devTools.send('Input.synthesizeScrollGesture', {x: 195, y: 500, yDistance, speed: 1_000});
  const frames: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // Ten values go into the median, one for each direction in each round.
    for (const distance of [-2_000, 2_000]) {
      frames.push(await longestFrame(page, () => scroll(distance)));
    }
  }
  return median(frames);
}

export const benchmark: Benchmark = async ({serve, openPage}) => {
  const {origin} = await serve('web');
  const logins: {after: number; waiting: number}[] = [];
  let frame = 0;
  for (let round = 1; round <= ROUNDS; round++) {
    const page = await openPage();
    const seller = new Seller(page, origin);
    logins.push(await logIn(page, seller));
    if (round === ROUNDS) {
      await seller.sees('Business Notifications');
      frame = await scrollDashboard(page);
    }
    await page.context().close();
  }
  return [
    {
      what: 'From LOG IN to the figures of the day',
      value: median(logins.map(({after}) => after)),
      unit: 'ms',
      limit: 1_000,
    },
    {
      what: 'Of that, waiting for the server',
      value: median(logins.map(({waiting}) => waiting)),
      unit: 'ms',
    },
    {what: 'Longest frame while the dashboard scrolls', value: frame, unit: 'ms', limit: 50},
  ];
};
