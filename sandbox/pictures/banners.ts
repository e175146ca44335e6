import {kiteSale} from '../shop/calendar';
import {write} from './letters';
import {area, bow, box, type Drawing, dot, line, mix, type Point, type Shape} from './shapes';

const white = '#ffffff';
const yellow = '#ffc107';

/** The narrowest phones cut 35 points off each side. */
const left = 46;

/** What is offered, until when, and a drawing to the right of it. */
const banner = (ground: string, offer: string[], until: string, ...drawn: Shape[]): Drawing => ({
  width: 390,
  height: 130,
  shapes: [
    box(ground, 0, [0, 0], [390, 130]),
    dot(mix(ground, white, 0.12), 330, 60, 92),
    ...drawn,
    ...offer.flatMap((text, row) =>
      write(text, [left, 24 + row * 28], {colour: white, height: 17, pen: 1.5, gap: 4.4}),
    ),
    ...write(until, [left, 92], {colour: yellow, height: 10, pen: 0.9, gap: 2.6}),
  ],
});

const kite = (colour: string, x: number, y: number, size: number): Shape[] => [
  line(white, 0.7, ...bow([x, y + size], [x - 22, y + size + 18], [x + 4, 130])),
  area(colour, 1, [x, y - size], [x + size * 0.8, y], [x, y + size], [x - size * 0.8, y]),
  line(white, 0.9, [x, y - size], [x, y + size]),
  line(white, 0.9, ...bow([x - size * 0.8, y], [x, y - size * 0.7], [x + size * 0.8, y])),
];

export const star = (x: number, y: number, size: number): Shape =>
  area(
    yellow,
    1.5,
    ...Array.from({length: 10}, (_, corner): Point => {
      const reach = corner % 2 ? size * 0.45 : size;
      const angle = (corner * Math.PI) / 5;
      return [x + reach * Math.sin(angle), y - reach * Math.cos(angle)];
    }),
  );

const kites = kiteSale();

/** What the marketplace advertises to its sellers. */
export const banners: Record<string, Drawing> = {
  'kite-sale': banner(
    '#1d3fc4',
    ['KITE SALE', '2% LOWER FEES'],
    `${kites.start.format('D')} to ${kites.end.format('D MMMM')}`.toUpperCase(),
    ...kite('#e0394a', 300, 44, 30),
    ...kite('#26a541', 356, 74, 22),
  ),
  'kinnabo-sell': banner('#8a2463', ['KINNABO', '0% COMMISSION'], 'BY ORVANTA', star(330, 60, 40)),
  'kinnabo-reach': banner(
    '#5b2a86',
    ['MORE BUYERS', 'FOR EVERY SHOP'],
    'THROUGH RESELLERS',
    ...[0, 1, 2].map(person => dot(mix('#5b2a86', white, 0.6), 292 + 38 * person, 64, 14)),
  ),
  'growth-plans': banner(
    '#0f7a5c',
    ['GROWTH PLANS', '₹499 A MONTH'],
    'LEAVE ANY TIME',
    ...[26, 42, 38, 60, 78].map((height, bar) =>
      box(white, 3, [278 + 20 * bar, 108 - height], [292 + 20 * bar, 108]),
    ),
  ),
  'on-time-rewards': banner(
    '#5b2a9d',
    ['50 ORDERS IN TIME', '₹500 FOR ADS'],
    'JOIN TODAY',
    star(296, 76, 18),
    star(336, 46, 28),
    star(366, 92, 14),
  ),
};

/** Lists show only its middle, so it says nothing in words. */
const emblem = (ground: string, ...drawn: Shape[]): Drawing => ({
  width: 390,
  height: 180,
  shapes: [
    box(ground, 0, [0, 0], [390, 180]),
    dot(mix(ground, white, 0.12), 195, 90, 78),
    ...drawn,
  ],
});

/** What sellers can earn. */
export const rewardPictures: Record<string, Drawing> = {
  'reward-time': emblem('#5b2a9d', star(195, 78, 40), star(150, 122, 16), star(240, 122, 16)),
  'reward-price': emblem(
    '#0f7a5c',
    ...[26, 42, 38, 60, 78].map((height, bar) =>
      box(white, 3, [146 + 20 * bar, 130 - height], [160 + 20 * bar, 130]),
    ),
  ),
  'reward-sale': emblem(
    '#1d3fc4',
    ...kite('#e0394a', 180, 66, 34),
    ...kite('#26a541', 230, 96, 22),
  ),
};
