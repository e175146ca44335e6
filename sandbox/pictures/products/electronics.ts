import {arc, area, bow, box, darker, dot, lighter, line, mix} from '../shapes';
import {steel, white, type Pieces} from './piece';

export const electronics: Pieces = {
  mobile: [
    '#343a46',
    c => [
      box(c, 7, [31, 10], [69, 90]),
      box(lighter(mix(c, '#58a6ff', 0.6)), 4, [34, 14], [66, 86]),
      dot(c, 50, 19, 1.8),
      ...[44, 56].flatMap(x => [dot(white, x, 66, 4), dot(white, x, 77, 4)]),
      line(white, 1.5, [42, 34], [58, 34]),
      line(white, 1, [45, 41], [55, 41]),
    ],
  ],
  headphone: [
    '#2a3e78',
    c => [
      line(c, 3, ...arc(50, 48, 26, 0.75, 1.25)),
      box(c, 6, [17, 46], [34, 74]),
      box(c, 6, [66, 46], [83, 74]),
      box(lighter(c), 3, [30, 50], [37, 70]),
      box(lighter(c), 3, [63, 50], [70, 70]),
    ],
  ],
  'power-bank': [
    '#343a46',
    c => [
      box(c, 7, [28, 16], [72, 84]),
      ...[43, 50, 57].map(x => dot('#7fe3a1', x, 26, 1.6)),
      line(lighter(c), 2, [52, 42], [44, 54], [56, 54], [48, 66]),
    ],
  ],
  'mobile-cover': [
    '#343a46',
    c => [
      box(c, 8, [30, 10], [70, 90]),
      box(darker(c), 5, [35, 15], [53, 36]),
      dot(lighter(c), 40, 21, 2.6),
      dot(lighter(c), 48, 29, 2.6),
      line(lighter(c), 1, [40, 76], [60, 76]),
    ],
  ],
  'smart-watch': [
    '#343a46',
    c => [
      area(darker(c), 3, [42, 10], [58, 10], [62, 90], [38, 90]),
      box(c, 9, [29, 30], [71, 70]),
      box('#161b26', 6, [33, 34], [67, 66]),
      line('#7fe3a1', 1.3, [37, 52], [44, 52], [48, 43], [53, 59], [56, 52], [63, 52]),
    ],
  ],
  speaker: [
    '#343a46',
    c => [
      box(c, 9, [14, 30], [86, 72]),
      dot(darker(c), 34, 51, 14),
      dot(lighter(c), 34, 51, 6),
      dot(darker(c), 66, 51, 14),
      dot(lighter(c), 66, 51, 6),
    ],
  ],
  'data-cable': [
    '#343a46',
    c => [
      line(
        c,
        2,
        [30, 26],
        ...bow([30, 36], [30, 76], [50, 56]),
        ...bow([50, 56], [70, 36], [70, 72]),
      ),
      box(darker(c), 2, [25, 18], [35, 34]),
      box(steel, 1, [27, 11], [33, 18]),
      box(darker(c), 2, [65, 68], [75, 82]),
      box(steel, 1, [67, 82], [73, 89]),
    ],
  ],
};
