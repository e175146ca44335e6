import {star} from './banners';
import {write} from './letters';
import {arc, area, box, type Drawing, dot, line, mix, placed, type Shape} from './shapes';
import {blue, green, navy, red, tile, white, yellow} from './tile';

const violet = '#5b2a9d';
const teal = '#0f7a5c';
const plum = '#8a2463';

const sign = (...shapes: Shape[]): Drawing => ({width: 100, height: 100, shapes});

interface Poster {
  size: [width: number, height: number];
  ground: string;
  texts: string[];
  /** Of the letters. */
  height?: number;
  left?: number;
  top?: number;
  drawn?: Shape[];
}

/** Drawn at half their size: it takes long, and every call waits for it. */
const halved = ({width, height, shapes}: Drawing): Drawing => ({
  width: width / 2,
  height: height / 2,
  shapes: placed(shapes, [25, 25], 0.5),
});

/** A coloured ground with a few words on it. */
const poster = ({
  size: [width, height],
  ground,
  texts,
  height: letters = 18,
  left = 24,
  top = 32,
  drawn = [],
}: Poster): Drawing =>
  halved({
    width,
    height,
    shapes: [
      box(ground, 0, [0, 0], [width, height]),
      dot(mix(ground, white, 0.12), width - 60, height / 2, height * 0.6),
      ...drawn,
      ...texts.flatMap((text, row) =>
        write(text, [left, top + row * letters * 1.8], {
          colour: white,
          height: letters,
          pen: letters / 11,
          gap: letters / 4,
        }),
      ),
    ],
  });

/** The button to play it lies on its middle. */
const video = (ground: string, title: string) =>
  poster({size: [260, 144], ground, texts: [title], height: 15, left: 16, top: 114});
const sale = (ground: string, texts: string[], ...drawn: Shape[]) =>
  poster({size: [358, 200], ground, texts, height: 24, top: 50, drawn});
const launch = (ground: string, texts: string[], ...drawn: Shape[]) =>
  poster({size: [358, 130], ground, texts, height: 18, top: 34, drawn});

const badge = [dot(yellow, 50, 42, 30), dot(white, 50, 42, 20), star(50, 42, 13)];

const storyGround = (...shapes: Shape[]): Drawing => ({
  width: 390,
  height: 844,
  shapes: [
    box(violet, 0, [0, 0], [390, 844]),
    ...[0, 1, 2].map(ring =>
      dot(mix(violet, white, 0.06 + 0.05 * ring), 195, 400, 330 - 90 * ring),
    ),
    ...shapes,
  ],
});

/** What the widgets and the stories of the home screen show. */
export const homePictures: Record<string, Drawing> = {
  'how-to-pack': video(blue, 'PACK IT SAFELY'),
  'better-photos': video(violet, 'FIVE PHOTOS'),
  'price-it-right': video(teal, 'THE RIGHT PRICE'),
  'fewer-returns': video(plum, 'FEWER RETURNS'),
  homepage_webinar_thumbnail: video(navy, 'LIVE WITH EXPERTS'),

  'winter-store': sale(blue, ['WINTER STORE', 'ON NOW'], star(300, 130, 30)),
  'republic-day': sale(teal, ['REPUBLIC DAY', 'SALE'], star(280, 130, 34), star(324, 74, 20)),

  'price-in-one-tap': launch(
    blue,
    ['BETTER PRICES', 'IN ONE TAP'],
    dot(white, 293, 66, 34),
    ...write('₹', [276, 44], {colour: blue, height: 44, pen: 4, gap: 0}),
  ),
  'what-to-sell': launch(
    teal,
    ['WHAT BUYERS', 'LOOK FOR'],
    ...[30, 46, 40, 66].map((height, bar) =>
      box(white, 3, [264 + 18 * bar, 106 - height], [277 + 18 * bar, 106]),
    ),
  ),
  'claim-photos': launch(
    plum,
    ['PHOTOS FOR', 'YOUR CLAIM'],
    box(white, 8, [256, 42], [330, 96]),
    dot(plum, 293, 69, 17),
  ),

  'quick-dispatcher': sign(
    line(blue, 6, [40, 66], [32, 92]),
    line(blue, 6, [60, 66], [68, 92]),
    ...badge,
  ),
  'quick-dispatcher-title': {
    width: 330,
    height: 30,
    shapes: write('ALWAYS ON TIME', [4, 4], {colour: navy, height: 22, pen: 2.4, gap: 5}),
  },
  rocket_launch: sign(
    area(red, 4, [34, 60], [22, 82], [44, 72]),
    area(blue, 8, [36, 56], [72, 18], [80, 20], [82, 28], [46, 66]),
    dot(white, 64, 36, 7),
  ),
  check_circle: sign(dot(green, 50, 50, 44), line(white, 5, [30, 52], [44, 66], [70, 36])),
  error_2x: sign(dot(red, 50, 50, 44), line(white, 5, [50, 26], [50, 56]), dot(white, 50, 72, 6)),
  monetary_reward: sign(
    dot(green, 50, 50, 40),
    ...write('₹', [38, 28], {colour: white, height: 44, pen: 4, gap: 0}),
  ),

  blueStar: sign(dot('#e4ebff', 50, 50, 48), star(50, 50, 26)),
  payments: sign(
    box(green, 8, [8, 24], [92, 76]),
    dot(white, 50, 50, 15),
    line(white, 3, [20, 50], [24, 50]),
    line(white, 3, [76, 50], [80, 50]),
  ),
  'up-tick': sign(area(green, 6, [50, 26], [80, 72], [20, 72])),
  'down-tick': sign(area(red, 6, [50, 74], [80, 28], [20, 28])),
  'lightbulb-outline': sign(
    line(
      navy,
      5,
      ...arc(50, 40, 26, -0.38, 0.38),
      [60, 74],
      [40, 74],
      ...arc(50, 40, 26, -0.38, -0.38),
    ),
    line(navy, 5, [42, 88], [58, 88]),
  ),
  'rupee-black': sign(...write('₹', [26, 14], {colour: navy, height: 72, pen: 6, gap: 0})),
  'hp-growth-recommendations-icon': tile(
    '#fff3d1',
    area('#f0a400', 5, [26, 50], [50, 26], [74, 26], [74, 50], [50, 74]),
    dot(white, 64, 36, 5),
  ),
  timer1693323786: sign(
    line('#f5a623', 5, ...arc(50, 54, 34)),
    line('#f5a623', 5, [50, 54], [50, 34]),
    line('#f5a623', 5, [40, 8], [60, 8]),
  ),

  OrvantaStallwickLogo: {
    width: 150,
    height: 150,
    shapes: [
      ...write('STALLWICK', [4, 66], {colour: white, height: 17, pen: 1.7, gap: 4}),
      line(yellow, 1.5, [4, 94], [60, 94]),
    ],
  },
  orvantaKinnaboLogo: {
    width: 80,
    height: 30,
    shapes: [
      box(blue, 5, [14, 2], [40, 28]),
      ...write('O', [20, 8], {colour: white, height: 14, pen: 2, gap: 0}),
      box(plum, 5, [48, 2], [74, 28]),
      ...write('K', [57, 8], {colour: white, height: 14, pen: 2, gap: 0}),
    ],
  },
  'year-trigger': sign(
    dot(violet, 50, 50, 49),
    dot(white, 50, 50, 43),
    dot(violet, 50, 50, 39),
    star(50, 48, 24),
  ),
  'year-cover': storyGround(
    star(195, 300, 70),
    ...write('YOUR YEAR', [70, 440], {colour: white, height: 34, pen: 3.4, gap: 8}),
    ...write('AS A SELLER', [92, 500], {colour: yellow, height: 22, pen: 2.2, gap: 6}),
  ),
  'year-ground': storyGround(star(60, 150, 18), star(330, 700, 26)),
};
