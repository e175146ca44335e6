import {arc, area, bow, box, darker, dot, lighter, line, mix} from '../shapes';
import {steel, copper, white, label, type Pieces} from './piece';

export const kitchen: Pieces = {
  'lunch-box': [
    steel,
    c => [
      line(darker(c), 2, [27, 74], [27, 30], ...bow([27, 30], [50, 2], [73, 30]), [73, 74]),
      ...[30, 47, 64].map(top => box(c, 4, [24, top], [76, top + 16])),
      ...[30, 47, 64].map(top => line(lighter(c), 1.2, [31, top + 4], [62, top + 4])),
    ],
  ],
  'water-bottle': [
    copper,
    c => [
      box(darker(c), 2, [41, 12], [59, 24]),
      area(c, 5, [42, 29], [58, 29], [64, 40], [64, 83], [36, 83], [36, 40]),
      line(lighter(c), 1.8, [41, 44], [41, 76]),
    ],
  ],
  'pressure-cooker': [
    steel,
    c => [
      box('#343a46', 3, [66, 38], [94, 47]),
      box(darker(c), 3, [18, 34], [72, 44]),
      area(c, 5, [23, 46], [67, 46], [65, 77], [25, 77]),
      box('#343a46', 2, [40, 22], [50, 34]),
      line(lighter(c), 1.5, [27, 52], [28, 72]),
    ],
  ],
  pan: [
    '#343a46',
    c => [
      line('#6b4a32', 3.5, [62, 40], [88, 18]),
      dot(c, 42, 56, 28),
      dot(lighter(c), 42, 56, 23),
      dot(mix(c, white, 0.22), 42, 56, 21),
    ],
  ],
  container: [
    steel,
    c => [
      area(lighter(c), 5, [32, 36], [68, 36], [70, 80], [30, 80]),
      box(c, 3, [28, 18], [72, 32]),
      label(48, 68),
      line(c, 1.2, [38, 58], [62, 58]),
    ],
  ],
  mug: [
    '#3577d4',
    c => [
      line(c, 3.5, ...arc(68, 50, 12, 0, 0.5)),
      area(c, 5, [28, 30], [65, 30], [62, 76], [31, 76]),
      line(lighter(c), 1.5, ...bow([28, 50], [46, 60], [64, 50])),
      line(lighter(c), 1.5, ...bow([29, 57], [46, 67], [63, 57])),
    ],
  ],
};
