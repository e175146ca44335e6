import {type Request} from 'playwright-core';
import {Seller} from '../../e2e/Seller';
import {DEMO_PASSWORD} from '../../sandbox/sellers';
import {type Benchmark, type Figure} from './benchmark';

/** So slow a server shows which calls wait for others, whatever else the machine does. */
const SLOW_ANSWER = 2_000;

/** What sellers open most: the way there, what they wait for, and at most how many answers come before. */
const screens: [name: string, link: string, sign: string, limit: number][] = [
  ['Orders', 'orders', 'DISPATCH', 1],
  ['Create Label', 'orders/invoice?shipmentID=SH7001', 'Length (in cms)', 1],
  ['Listings', 'listings', 'Archived', 1],
  ['Active listings', 'listings/listingsList?status=ACTIVE', 'Fulfilment', 1],
  ['Recommended prices', 'price-reco', 'Accept', 1],
];

/** The path of a REST call, the operation of a GraphQL one. */
const nameOf = (call: Request) =>
  /query (\w+)/.exec(call.postData() ?? '')?.[1] ?? new URL(call.url()).pathname;

/** The answers that `sign` waits for, each asked for after the one before it. */
async function answersUntil(
  sign: string,
  seller: Seller,
  open: () => Promise<void>,
): Promise<Pick<Figure, 'value' | 'unit' | 'note'>> {
  let longest: string[] = [];
  const begun = new Map<Request, string[]>();
  const {page} = seller;
  await seller.rests();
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
  await open();
  await seller.sees(sign);
  const calls = longest;
  await page.context().close();
  return {value: calls.length, unit: '', note: calls.join(', ')};
}

/** How many answers a screen waits for, one after the other, when a seller opens it. */
export const benchmark: Benchmark = async ({serve, openPage}) => {
  const {origin} = await serve('web');
  const comes = new Seller(await openPage(), origin);
  await comes.opens('/');
  await comes.types('demo', {into: 'Enter your username'});
  await comes.presses('NEXT');
  await comes.types(DEMO_PASSWORD, {into: 'Enter password'});
  const figures: Figure[] = [
    {
      what: 'Answers that the figures wait for, one after the other',
      ...(await answersUntil('Gross Revenue', comes, () => comes.presses('LOG IN'))),
      limit: 4,
    },
  ];
  for (const [name, link, sign, limit] of screens) {
    const seller = new Seller(await openPage(), origin);
    await seller.logsIn('demo');
    await seller.sees('Your Dashboard');
    const answers = await answersUntil(sign, seller, () => seller.follows(link));
    figures.push({what: `${name}: answers waited for, one after the other`, ...answers, limit});
  }
  return figures;
};
