import {write} from './letters';
import {mark} from './mark';
import {arc, area, box, type Drawing, dot, line, type Point, type Shape} from './shapes';
import {blue, green, grey, navy, red, tile, white, yellow} from './tile';

const paleBlue = '#e4ebff';

/** How a listing stands in the programme for products of assured quality. */
const seal = (colour: string, ...sign: Shape[]): Drawing => ({
  width: 100,
  height: 100,
  shapes: [
    ...Array.from({length: 12}, (_, tooth) =>
      dot(colour, ...arc(50, 50, 34, tooth / 12, tooth / 12)[0], 10),
    ),
    dot(colour, 50, 50, 36),
    ...sign,
  ],
});

const check = line(white, 5, [34, 52], [46, 63], [68, 39]);
const plus = [line(white, 5, [50, 34], [50, 66]), line(white, 5, [34, 50], [66, 50])];
const minus = line(white, 5, [34, 50], [66, 50]);
const cross = [line(white, 5, [38, 38], [62, 62]), line(white, 5, [62, 38], [38, 62])];

const seals = (programme: string) => ({
  [programme]: seal(blue, check),
  [`${programme}-added`]: seal(green, check),
  [`${programme}-eligible`]: seal(blue, ...plus),
  [`${programme}-ineligible`]: seal(grey, minus),
  [`${programme}-lost`]: seal(red, ...cross),
});

const banner = (ground: string, ...texts: string[]): Drawing => ({
  width: 360,
  height: 120,
  shapes: [
    box(ground, 12, [0, 0], [360, 120]),
    ...texts.flatMap((text, row) =>
      write(text, [22, 32 + row * 34], {colour: white, height: 18, pen: 1.6, gap: 4.4}),
    ),
  ],
});

const doc = (colour: string, ...shapes: Shape[]) => [
  box(colour, 5, [28, 16], [72, 84]),
  line(white, 2, [37, 34], [63, 34]),
  line(white, 2, [37, 45], [63, 45]),
  ...shapes,
];

const pointer: Point[] = [
  [40, 32],
  [68, 50],
  [40, 68],
];

/** Without a ground: the app gives it a colour. */
const sign = (...shapes: Shape[]): Drawing => ({width: 100, height: 100, shapes});

/** What the app's own screens show, by the names that the app asks for. */
export const screenPictures: Record<string, Drawing> = {
  ...seals('surelane'),
  ...seals('loyvia'),
  'orvanta-store': {...mark, shapes: [box(blue, 20, [4, 4], [96, 96]), ...mark.shapes]},
  calculator: tile(
    paleBlue,
    box(navy, 6, [28, 14], [72, 86]),
    box('#9fd3ff', 2, [34, 21], [66, 36]),
    ...[47, 60, 73].flatMap(y => [39, 50, 61].map(x => dot(x === 61 ? yellow : white, x, y, 4))),
  ),
  'size-chart': tile(
    paleBlue,
    box(yellow, 4, [14, 38], [86, 62]),
    ...[24, 37, 50, 63, 76].map((x, mark) => line(navy, 1.6, [x, 40], [x, mark % 2 ? 47 : 53])),
  ),
  'brand-approval': tile('#e2f5e6', ...doc(green), dot(yellow, 64, 70, 13)),
  'listings-nav': sign(
    ...[28, 50, 72].flatMap(y => [dot(blue, 24, y, 5), line(blue, 6, [38, y], [80, y])]),
  ),
  'listings-small': tile(paleBlue, ...doc(blue)),
  search: sign(line(blue, 6, ...arc(42, 42, 22)), line(blue, 7, [59, 59], [80, 80])),
  rss_feed: sign(
    dot(blue, 24, 76, 8),
    ...[30, 54].map(radius => line(blue, 9, ...arc(18, 82, radius, 0, 0.25))),
  ),
  'buyer-chat': tile(
    '#dcf3f7',
    area('#1597ad', 6, [22, 28], [66, 28], [66, 52], [38, 52], [28, 62], [28, 52], [22, 52]),
    area(yellow, 6, [44, 62], [78, 62], [78, 78], [74, 86], [70, 78], [44, 78]),
  ),
  'wallet-topup-success': tile(
    '#e2f5e6',
    box(navy, 7, [16, 32], [80, 76]),
    box(yellow, 4, [60, 48], [86, 62]),
    dot(green, 72, 30, 15),
    line(white, 2.6, [65, 30], [70, 36], [79, 25]),
  ),
  'feedback-sent': tile(
    '#fff3d1',
    area(blue, 6, [22, 26], [78, 26], [78, 62], [50, 62], [36, 76], [36, 62], [22, 62]),
    line(white, 3, [36, 45], [46, 54], [64, 36]),
  ),
  GroupIcon: tile(
    '#e2f5e6',
    box('#c89b6a', 3, [18, 38], [62, 78]),
    box('#b07f4c', 2, [18, 30], [62, 44]),
    line(green, 4, [88, 54], [72, 54]),
    line(green, 4, [78, 44], [69, 54], [78, 64]),
  ),
  'circular-play-btn': {
    width: 100,
    height: 100,
    shapes: [dot(navy, 50, 50, 48), area(white, 3, ...pointer)],
  },
  'app-update-icon': tile(
    paleBlue,
    box(blue, 7, [30, 12], [70, 88]),
    line(white, 4, [50, 62], [50, 36]),
    line(white, 4, [40, 46], [50, 36], [60, 46]),
  ),
  warehoue_worker: tile(
    '#fff3d1',
    dot('#a0724a', 40, 30, 12),
    area(yellow, 3, ...arc(40, 27, 12, 0.75, 1.25)),
    area(blue, 7, [30, 54], [50, 54], [52, 84], [28, 84]),
    box('#c89b6a', 3, [50, 50], [86, 78]),
    box('#e8cfae', 1, [64, 50], [72, 60]),
  ),
  'return-label': {
    width: 200,
    height: 250,
    shapes: [
      box('#e8cfae', 0, [0, 0], [200, 250]),
      box(white, 4, [14, 14], [186, 236]),
      ...write('RETURN', [26, 38], {colour: navy, height: 14, pen: 1.4, gap: 3.6}),
      ...[62, 74, 86].map(y => line(grey, 2, [26, y], [y === 86 ? 110 : 150, y])),
      ...[0, 5, 9, 16, 20, 27, 33, 37, 45, 49, 56, 60, 68, 73, 77, 85, 92, 96, 104, 109, 113].map(
        x => line(navy, x % 4 ? 1.6 : 3, [42 + x, 116], [42 + x, 166]),
      ),
      ...[
        [32, 106, 168, 106],
        [168, 106, 168, 176],
        [168, 176, 32, 176],
        [32, 176, 32, 106],
      ].map(([x1, y1, x2, y2]) => line(green, 3, [x1, y1], [x2, y2])),
      ...[194, 206, 218].map(y => line(grey, 2, [26, y], [174, y])),
    ],
  },
  'kinnabo-sell': banner('#8a2463', 'SELL ON KINNABO', 'NO COMMISSION'),
  'kinnabo-reach': banner('#5b2a9d', 'RESELLERS BRING', 'YOU NEW BUYERS'),
};
