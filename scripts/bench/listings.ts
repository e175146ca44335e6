import {Seller} from '../../e2e/Seller';
import {type ListingRecord} from '../../src/kits/listings';
import {longestFrame, type Benchmark} from './benchmark';

const ROWS = 2_000;

/**
 * With all that a card can show, but for recommended stock: that is reported page by page, and here
 * all pages come at once.
 */
const listing = (number: number): ListingRecord => ({
  key: `LST${number}`,
  osn: `SAR${number}`,
  skuId: `SAR-${number}`,
  title: `Cotton Saree No. ${number}`,
  brand: 'Neelambari',
  vertical: 'saree',
  status: 'ACTIVE',
  lastModified: '2026-12-01T10:00:00Z',
  averageRating: '4.2',
  reviews: number,
  lqsGrade: 'Good',
  listingTier: 'surelane',
  recommendations: [
    {type: 'PRICING', modelType: 'intramarket', key: 'price', value: 1758},
    {type: 'PRICING', modelType: 'listing_history', key: 'price2', value: 1628},
  ],
  panels: [
    {key: 'ssp', title: 'Listing Price', value: 1850, currency: true},
    {key: 'stock', title: 'Stock', value: number},
    {key: 'fulfilmentType', title: 'Fulfilment', value: 'Seller'},
  ],
  imageUrl: '',
});

const countCards = `[...document.querySelectorAll('div')].filter(
  text => !text.childElementCount && text.textContent.startsWith('Cotton Saree'),
).length`;

/** A seller leafs through a big shop. */
export const benchmark: Benchmark = async ({serve, openPage}) => {
  const {origin, marketplace} = await serve('web');
  const page = await openPage();
  const seller = new Seller(page, origin);
  await seller.logsIn('demo');
  await page.waitForURL('**/homepage');

  const data = Array.from({length: ROWS}, (_, row) => listing(row));
  marketplace.next({path: '/listings/search', body: {data, total: ROWS, hasMore: false}});
  await seller.opens('/listings/listingsList?status=ACTIVE');
  await seller.sees(`(${ROWS})`);

  const devTools = await page.context().newCDPSession(page);
  const scroll = () =>
    devTools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 600,
      yDistance: -5_000,
      speed: 2_000,
    });
  const frames: number[] = [];
  const cards: number[] = [];
  for (let round = 0; round < 9; round++) {
    frames.push(await longestFrame(page, scroll));
    cards.push(Number(await page.evaluate(countCards)));
  }
  await page.context().close();
  return [
    {
      what: 'Longest frame while 2,000 listings scroll',
      // What the app itself does at length shows in every round.
      value: Math.min(...frames),
      unit: 'ms',
      limit: 50,
    },
    {
      what: 'Of these listings are on the page at once',
      value: Math.max(...cards),
      unit: 'rows',
      limit: 40,
    },
  ];
};
