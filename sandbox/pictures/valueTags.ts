import {drawProduct} from './products';
import {write} from './letters';
import {box, type Drawing, line, placed} from './shapes';
import {green, grey, navy, white} from './tile';

/** A product as a buyer finds it, with the badge of a good price. */
const found = (words: string): Drawing => ({
  width: 190,
  height: 210,
  shapes: [
    box('#e4e8f0', 8, [0, 0], [190, 210]),
    box(white, 7, [2, 2], [188, 208]),
    ...placed(drawProduct('lunch-box')!.shapes, [95, 62], 1.06),
    box(green, 3, [14, 124], [122, 143]),
    ...write(words, [21, 129], {colour: white, height: 8, pen: 0.8, gap: 2}),
    line(navy, 2, [16, 156], [150, 156]),
    line(grey, 1.5, [16, 167], [110, 167]),
    ...write('₹427', [16, 180], {colour: navy, height: 14, pen: 1.4, gap: 3.4}),
  ],
});

/** What buyers see of the badges, by their keys. */
export const valueTagPictures: Record<string, Drawing> = {
  saver_deal_event: found('SAVER DEAL'),
  hot_deal: found('HOT DEAL'),
  lowest_price_year: found('LOWEST PRICE'),
};
