import {write} from './letters';
import {arc, area, box, type Drawing, line, placed, type Shape} from './shapes';

export const brandBlue = '#2a55e5';
const yellow = '#ffc107';
const white = '#ffffff';

const STRIPES = 4;

/** Narrower at the top, and round at its lower edge. */
function awningStripe(index: number): Shape {
  const edge = (half: number, side: number) => 50 + half * ((2 * side) / STRIPES - 1);
  const [left, right] = [edge(23, index), edge(23, index + 1)];
  return area(
    index % 2 ? yellow : white,
    0,
    [edge(19, index), 26],
    [edge(19, index + 1), 26],
    ...arc((left + right) / 2, 36, (right - left) / 2, 0.25, 0.75),
  );
}

/** A market stall, whose window is the marketplace's letter; within the middle 60 % of a square. */
const stall = [
  line(white, 3.2, ...arc(50, 60.8, 13.8)),
  area(white, 0, [32, 26], [68, 26], [72, 36], [28, 36]), // no gaps between the stripes
  ...Array.from({length: STRIPES}, (_, index) => awningStripe(index)),
];

export const mark: Drawing = {width: 100, height: 100, shapes: stall};

export const icon: Drawing = {
  ...mark,
  shapes: [box(brandBlue, 0, [0, 0], [100, 100]), ...stall],
};

/** For a phone's status bar, which shows no more than an outline. */
export const badge: Drawing = {width: 24, height: 24, shapes: placed(stall, [12, 11.2], 0.42)};

/** The mark on its tile, with the app's name beside it. */
export const logo: Drawing = {
  width: 145,
  height: 60,
  shapes: [
    box(brandBlue, 10, [2, 8], [46, 52]),
    ...placed(stall, [24, 28.7], 0.64),
    ...write('ORVANTA', [55, 18], {colour: brandBlue, height: 12, pen: 1.2, gap: 3.5}),
    ...write('STALLWICK', [55, 37], {colour: brandBlue, height: 6, pen: 0.55, gap: 6.6}),
  ],
};
