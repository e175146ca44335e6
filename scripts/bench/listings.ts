/*
 * Scrolls a long shop in the web build and reports the longest frame and how many rows stand in
 * the page. The listings come from a route that rewrites the server's own answer to a search, so
 * it has to be in place before the list is opened.
 */
import {type Page} from 'playwright-core';
import {Seller} from '../../e2e/Seller';
import {scrollThrough, type Benchmark} from './benchmark';

const ROWS = 2_000;

/** The shop's listings over and over, as if the seller had scrolled through them all before. */
const fillShop = (page: Page) =>
  page.route('**/listings/search', async route => {
    const response = await route.fetch();
    const {data, ...reply} = await response.json();
    // The rows of the answer are repeated under keys of their own: if it holds 20, row 43 shows
    // listing 3 again, as LST43.
    const rows = Array.from({length: ROWS}, (_, row) => ({
      ...data[row % data.length],
      key: `LST${row}`,
    }));
    // With `hasMore` false, this one answer stands for the whole list.
    await route.fulfill({response, json: {...reply, total: ROWS, hasMore: false, data: rows}});
  });

const countRows = `[...document.querySelectorAll('div')].filter(
  text => !text.childElementCount && text.textContent.startsWith('SKU'),
).length`;

/** A seller leafs through a shop of 2,000 listings at a steady pace. */
export const benchmark: Benchmark = async ({serve, openPage}) => {
  const {origin} = await serve('web');
  const page = await openPage();
  const seller = new Seller(page, origin);
  await seller.logsIn('demo');
  await page.waitForURL('**/homepage');
  await fillShop(page);
  await seller.opens('/listings/listingsList?status=ACTIVE');
  await seller.sees('Fulfilment');
  const list = await scrollThrough(page, countRows);
  await page.context().close();
  return [
    {
      what: 'Longest frame while 2,000 listings scroll',
      value: list.longestFrame,
      unit: 'ms',
      limit: 50,
    },
    {
      what: 'Of these listings are on the page at once',
      value: list.rows,
      unit: 'rows',
      limit: 80,
    },
  ];
};
