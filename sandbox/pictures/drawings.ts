import {banners, rewardPictures, star} from './banners';
import {homePictures} from './homePictures';
import {write} from './letters';
import {logo} from './mark';
import {screenPictures} from './screenPictures';
import {area, box, dot, line, type Drawing, type Point} from './shapes';
import {valueTagPictures} from './valueTags';
import {blue, green, grey, navy, red, tile, white, yellow} from './tile';

const initial = (letter: string, colour: string, ground: string) =>
  tile(ground, ...write(letter, [32, 26], {colour, height: 48, pen: 7, gap: 0}));

const face = (skin: string, ...mouth: Point[]): Drawing => ({
  width: 100,
  height: 100,
  shapes: [
    dot(skin, 50, 50, 46),
    dot(navy, 34, 40, 5),
    dot(navy, 66, 40, 5),
    line(navy, 3, ...mouth),
  ],
});

const medal = (colour: string): Drawing => ({
  width: 100,
  height: 100,
  shapes: [
    line(red, 8, [34, 10], [48, 40]),
    line(blue, 8, [66, 10], [52, 40]),
    dot(colour, 50, 64, 30),
    dot(white, 50, 64, 21),
    dot(colour, 50, 64, 17),
  ],
});

const feather = (colour: string): Drawing => ({
  width: 100,
  height: 100,
  shapes: [
    area(colour, 10, [40, 70], [36, 40], [74, 16], [70, 46]),
    line(navy, 2, [24, 90], [70, 22]),
  ],
});

const tiers = {
  wood: '#a0724a',
  bronze: '#c77b30',
  silver: '#a8b0bb',
  gold: '#e5a914',
  platinum: '#6f8fa8',
  diamond: '#4fb6d8',
};

/** By the picture's file name, without its ending. */
export const drawings: Record<string, Drawing> = {
  ...banners,
  ...rewardPictures,
  ...screenPictures,
  ...homePictures,
  ...valueTagPictures,
  logo,
  'ov-seller-logo-small': initial('O', blue, '#e8edfc'),
  'kinnabo-logo-small': initial('K', '#8a2463', '#fbe7f1'),
  'gmail-logo': {
    width: 100,
    height: 100,
    shapes: [
      box('#e8eaed', 6, [8, 20], [92, 80]),
      line(red, 5, [15, 73], [15, 28], [50, 55], [85, 28], [85, 73]),
    ],
  },
  'empty-content': {
    width: 100,
    height: 100,
    shapes: [
      area('#dfe4f2', 3, [16, 40], [50, 26], [84, 40], [84, 76], [50, 90], [16, 76]),
      line('#b9c3de', 2, [16, 40], [50, 54], [84, 40]),
      line('#b9c3de', 2, [50, 54], [50, 90]),
    ],
  },

  SealCheck: {
    width: 100,
    height: 100,
    shapes: [dot(green, 50, 50, 44), line(white, 5, [30, 52], [44, 66], [70, 36])],
  },
  CheckCircle: {
    width: 100,
    height: 100,
    shapes: [dot(blue, 50, 50, 44), line(white, 5, [30, 52], [44, 66], [70, 36])],
  },
  trendingDown: {
    width: 100,
    height: 100,
    shapes: [
      line(red, 5, [10, 26], [40, 56], [56, 40], [88, 72]),
      line(red, 5, [64, 74], [88, 74], [88, 50]),
    ],
  },

  angry_rating: face(red, [32, 74], [41, 66], [50, 64], [59, 66], [68, 74]),
  poor_rating: face('#f28c38', [34, 70], [50, 64], [66, 70]),
  middle_rating: face(yellow, [34, 67], [66, 67]),
  average_smile: face('#9ccc3c', [34, 64], [50, 70], [66, 64]),
  smile_rating: face(green, [32, 60], [40, 69], [50, 73], [60, 69], [68, 60]),
  'smiley_v1.1': face(yellow, [32, 60], [40, 69], [50, 73], [60, 69], [68, 60]),
  rating_image: tile(
    '#e4ebff',
    box(navy, 6, [28, 10], [72, 90]),
    box(white, 3, [33, 17], [67, 80]),
    star(50, 48, 13),
  ),
  meeting: tile(
    '#e2f5e6',
    dot('#a0724a', 30, 50, 10),
    area(blue, 6, [22, 82], [22, 72], [38, 72], [38, 82]),
    dot('#a0724a', 70, 50, 10),
    area(red, 6, [62, 82], [62, 72], [78, 72], [78, 82]),
    box(white, 6, [32, 12], [68, 34]),
    line(grey, 1.5, [40, 20], [60, 20]),
    line(grey, 1.5, [40, 26], [54, 26]),
  ),

  ...Object.fromEntries(
    Object.entries(tiers).flatMap(([tier, colour]) => [
      [tier, medal(colour)],
      [`${tier}-feather`, feather(colour)],
    ]),
  ),

  order: tile('#e4ebff', box(blue, 4, [24, 30], [76, 76]), line(white, 3, [50, 30], [50, 48])),
  money: tile(
    '#e2f5e6',
    dot(green, 50, 50, 28),
    line(white, 2.5, [40, 38], [60, 38]),
    line(white, 2.5, [40, 48], [60, 48]),
    line(white, 2.5, [42, 48], [54, 64]),
  ),
  offer: tile(
    '#fff3d1',
    area('#f0a400', 5, [26, 50], [50, 26], [74, 26], [74, 50], [50, 74]),
    dot(white, 64, 36, 5),
  ),
  stock: tile(
    '#ffe6dc',
    line('#f2652a', 6, [28, 70], [28, 52]),
    line('#f2652a', 6, [50, 70], [50, 40]),
    line('#f2652a', 6, [72, 70], [72, 28]),
  ),
  return: tile(
    '#efe5fb',
    line('#8246c8', 4, [34, 34], [66, 34], [66, 66], [30, 66]),
    line('#8246c8', 4, [42, 54], [30, 66], [42, 78]),
  ),
  question: tile(
    '#dcf3f7',
    area('#1597ad', 6, [26, 30], [74, 30], [74, 62], [44, 62], [30, 76], [30, 62], [26, 62]),
  ),
  news: tile(
    '#eceff4',
    area(grey, 4, [26, 44], [42, 44], [70, 28], [70, 72], [42, 56], [26, 56]),
    line(grey, 4, [38, 56], [42, 74]),
  ),

  ZestoraLogo: tile('#e9f8f1', line(green, 10, [30, 28], [70, 28], [30, 72], [70, 72])),
};

/** Stands in for every picture that nobody has drawn yet. */
export const parcel = tile(
  '#f4ede4',
  box('#c89b6a', 3, [22, 32], [78, 78]),
  box('#b07f4c', 3, [22, 22], [78, 38]),
  box('#e8cfae', 1, [44, 22], [56, 52]),
);
