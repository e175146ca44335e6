import {type Page, type Request} from 'playwright-core';
import {Seller} from '../../e2e/Seller';
import {type Benchmark, type Figure} from './benchmark';

/** So slow a server shows which calls wait for others, whatever else the machine does. */
const SLOW_ANSWER = 2_000;

/** What sellers open most: the way there, what they wait for, and at most how many answers come before. */
const screens: [name: string, link: string, sign: string, limit: number][] = [
  ['Orders', 'orders', 'DISPATCH', 1],
  ['Create Label', 'orders/invoice?shipmentID=SH7001', 'Length (in cms)', 1],
  ['Listings', 'listings', 'Archived', 1],
  ['Active listings', 'listings/listingsList?status=ACTIVE', 'Fulfilment', 2],
  ['Recommended prices', 'price-reco', 'Accept', 1],
];

/** The path of a REST call, the operation of a GraphQL one. */
const nameOf = (call: Request) =>
  /query (\w+)/.exec(call.postData() ?? '')?.[1] ?? new URL(call.url()).pathname;

/** Tells at any time the most answers so far of which each was asked for after the one before it. */
async function watchAnswers(page: Page) {
  let longest: string[] = [];
  const begun = new Map<Request, string[]>();
  await page.route('**/v21/**', async route => {
    const call = route.request();
    begun.set(call, [...longest, nameOf(call)]);
    await new Promise(resolve => setTimeout(resolve, SLOW_ANSWER));
    await route.continue().catch(() => {}); // the page was closed
  });
  page.on('requestfinished', call => {
    const answered = begun.get(call) ?? [];
    if (answered.length > longest.length) longest = answered;
  });
  return () => longest;
}

/** How many answers a screen waits for, one after the other, when a seller opens it. */
export const benchmark: Benchmark = async ({serve, openPage}) => {
  const {origin} = await serve('web');
  const figures: Figure[] = [];
  for (const [name, link, sign, limit] of screens) {
    const page = await openPage();
    const seller = new Seller(page, origin);
    await seller.logsIn('demo');
    await seller.sees('Your Dashboard');
    await seller.rests();
    const answers = await watchAnswers(page);
    await seller.follows(link);
    await seller.sees(sign);
    const calls = answers();
    await page.context().close();
    figures.push({
      what: `${name}: answers waited for, one after the other`,
      value: calls.length,
      unit: '',
      limit,
      note: calls.join(', '),
    });
  }
  return figures;
};
