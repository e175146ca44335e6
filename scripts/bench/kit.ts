/*
 * Times two parts of the gallery in one page after a login: a list of 2,000 rows, then a drawer.
 * The list is scrolled while `countRows` tells how many rows stand in the page; the drawer is
 * opened nine times, and the median counts. Each step opens its own panel by its address, so
 * neither relies on where the other left the page.
 */
import {type Page} from 'playwright-core';
import {Seller} from '../../e2e/Seller';
import {median, scrollThrough, type Benchmark} from './benchmark';

const countRows = `[...document.querySelectorAll('div')].filter(
  row => !row.childElementCount && row.textContent.startsWith('OD331'),
).length`;

/** A seller leafs through 2,000 orders at a steady pace. */
async function scrollLongList(page: Page, seller: Seller) {
  await seller.opens('/gallery?panel=longList');
  await seller.sees('OD331000000');
  return scrollThrough(page, countRows);
}

/** Notes how long after the next press the first option of a drawer is drawn. */
const watchForOption = `addEventListener('click', ({timeStamp}) => {
  window.answeredAfter = undefined;
  requestAnimationFrame(function look() {
    const after = performance.now() - timeStamp;
    if (document.querySelector('[role=radio]')) setTimeout(() => (window.answeredAfter = after));
    else requestAnimationFrame(look);
  });
}, {once: true, capture: true})`;

async function openDrawer(page: Page, seller: Seller) {
  await seller.opens('/gallery?panel=select');
  const durations: number[] = [];
  for (let round = 0; round < 9; round++) {
    await seller.sees('Choose a city');
    // Set anew in each round, because the listener is gone after one click. That click also clears
    // the value of the round before; otherwise the wait below could end at once with the old time.
    await page.evaluate(watchForOption);
    await seller.presses('Choose a city');
    const answeredAfter = await page.waitForFunction('window.answeredAfter');
    durations.push(Number(await answeredAfter.jsonValue()));
    await seller.presses('Cancel');
    // Options of a drawer still on its way out would end the next round's measurement too early.
    await seller.seesNoMore('Cancel');
  }
  return median(durations);
}

export const benchmark: Benchmark = async ({serve, openPage}) => {
  const {origin} = await serve('gallery');
  const page = await openPage();
  const seller = new Seller(page, origin);
  await seller.logsIn('demo');
  await page.waitForURL('**/homepage');

  const list = await scrollLongList(page, seller);
  const drawer = await openDrawer(page, seller);
  await page.context().close();
  return [
    {
      what: 'Longest frame while 2,000 rows scroll',
      value: list.longestFrame,
      unit: 'ms',
      limit: 50,
    },
    {what: 'Of these rows are on the page at once', value: list.rows, unit: 'rows', limit: 80},
    {what: 'From a press to the open drawer', value: drawer, unit: 'ms', limit: 100},
  ];
};
