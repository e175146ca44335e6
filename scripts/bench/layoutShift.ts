import {type Page} from 'playwright-core';
import {Seller} from '../../e2e/Seller';
import {type Benchmark} from './benchmark';

const PATIENCE = 9_000;

const screens = [
  {name: 'home', path: '/homepage'},
  {name: 'Growth', path: '/growth-app'},
  {name: 'Zentiq', path: '/growth/zentiq'},
];

/** Adds up what browsers measure of all that moves by itself. */
const watchShifts = `{
  window.shift = 0;
  new PerformanceObserver(list => list.getEntries().forEach(({value}) => (window.shift += value)))
    .observe({type: 'layout-shift', buffered: true});
}`;

/** Answers and pictures take up to two seconds, and come in another order than they were asked for. */
async function slowLine(page: Page) {
  let calls = 0;
  await page.route('**', async route => {
    const isCode = ['document', 'script'].includes(route.request().resourceType());
    if (!isCode) await new Promise(resolve => setTimeout(resolve, 300 + ((calls++ * 617) % 1_700)));
    await route.continue().catch(() => {}); // the screen was left
  });
}

/** What moves on the main screens while they load for the first time, on a slow line. */
export const benchmark: Benchmark = async ({serve, openPage}) => {
  const {origin} = await serve('web');
  const figures = [];
  for (const {name, path} of screens) {
    const page = await openPage();
    const seller = new Seller(page, origin);
    await page.addInitScript(watchShifts);
    await slowLine(page);
    await seller.logsIn('demo');
    await page.waitForURL('**/homepage');
    if (path !== '/homepage') await seller.opens(path);
    await page.waitForTimeout(PATIENCE);
    const value = Number(await page.evaluate('window.shift'));
    figures.push({
      what: `Layout shift of ${name}, on a slow line`,
      value,
      unit: '',
      limit: 0.05,
    } as const);
    await page.context().close();
  }
  return figures;
};
