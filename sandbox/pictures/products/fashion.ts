import {area, bow, box, darker, dot, lighter, line, mix} from '../shapes';
import {cream, white, gold, type Pieces} from './piece';

export const fashion: Pieces = {
  saree: [
    '#96254a',
    c => [
      area(c, 4, [27, 22], [73, 22], [78, 80], [22, 80]),
      ...[34, 42].map(x => line(darker(c), 0.8, [x, 22], [x - 4, 72])),
      area(darker(c), 3, [50, 20], [73, 20], [77, 62], [62, 70]),
      line(gold, 2, [50, 20], [62, 70]),
      line(gold, 1.6, [23, 73], [77, 73]),
      line(gold, 2.4, [22, 79], [78, 79]),
    ],
  ],
  kurta: [
    '#3577d4',
    c => [
      area(c, 3, [38, 16], [62, 16], [82, 42], [73, 49], [66, 41], [69, 86], [31, 86], [34, 41], [27, 49], [18, 42]), // prettier-ignore
      area(mix(c, cream, 0.85), 1, [44, 14], [56, 14], [50, 30]),
      line(gold, 1, [50, 32], [50, 52]),
      line(gold, 1.2, [31, 82], [69, 82]),
    ],
  ],
  dupatta: [
    '#d8403f',
    c => [
      area(c, 4, [24, 20], [62, 20], [76, 78], [38, 78]),
      area(darker(c), 3, [62, 18], [74, 26], [76, 78], [66, 78]),
      ...[30, 42, 54, 66].flatMap((y, row) =>
        [0, 1, 2].map(place => dot(cream, 34 + 10 * place + 3 * row, y, 1.5)),
      ),
      line(gold, 1.6, [37, 74], [76, 74]),
    ],
  ],
  'kids-clothing': [
    '#f2b632',
    c => [
      area(c, 4, [40, 26], [60, 26], [78, 46], [70, 54], [66, 50], [72, 80], [28, 80], [34, 50], [30, 54], [22, 46]), // prettier-ignore
      line(darker(c), 1.2, [50, 34], [50, 78]),
      ...[42, 54, 66].map(y => dot(white, 54, y, 1.8)),
      line(lighter(c), 3, ...bow([41, 26], [50, 34], [59, 26])),
    ],
  ],
  sandal: [
    '#99653c',
    c => [
      ...[32, 68].flatMap(x => [
        box(darker(c), 10, [x - 13, 14], [x + 13, 88]),
        box(mix(c, cream, 0.4), 8, [x - 10, 17], [x + 10, 85]),
        line(c, 2.6, [x - 11, 50], [x, 28], [x + 11, 50]),
      ]),
    ],
  ],
};
