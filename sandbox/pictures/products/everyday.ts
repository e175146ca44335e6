import {arc, area, bow, box, darker, dot, lighter, line, mix} from '../shapes';
import {steel, cream, white, gold, leaf, label, colours, type Pieces} from './piece';

export const everyday: Pieces = {
  medicine: [
    '#2e9363',
    c => [
      box(white, 4, [20, 24], [80, 76]),
      box(c, 4, [20, 24], [80, 40]),
      ...[32, 44, 56, 68].flatMap(x => [dot(lighter(c), x, 51, 4.2), dot(lighter(c), x, 65, 4.2)]),
      line(white, 1.8, [50, 28], [50, 36]),
      line(white, 1.8, [46, 32], [54, 32]),
    ],
  ],
  'hair-oil': [
    '#2e9363',
    c => [
      box('#f0d9a8', 2, [43, 10], [57, 26]),
      area(c, 6, [42, 34], [58, 34], [66, 46], [66, 82], [34, 82], [34, 46]),
      label(50, 72),
      area(leaf, 1, ...bow([42, 66], [42, 54], [56, 55]), ...bow([56, 55], [56, 66], [42, 66])),
    ],
  ],
  soap: [
    '#e9b872',
    c => [
      box(darker(c), 12, [20, 36], [80, 72]),
      box(c, 12, [20, 32], [80, 67]),
      line(darker(c), 1.2, [38, 50], [62, 50]),
      ...[[74, 24, 5], [64, 18, 3], [84, 32, 3]].map(([x, y, r]) => dot('#cfe6f7', x, y, r)), // prettier-ignore
    ],
  ],
  'face-wash': [
    '#2e9363',
    c => [
      area(mix(c, white, 0.7), 3, [32, 16], [68, 16], [62, 70], [38, 70]),
      box(c, 2, [38, 75], [62, 88]),
      line(c, 1.6, [33, 20], [67, 20]),
      area(leaf, 1, ...bow([42, 54], [42, 40], [58, 42]), ...bow([58, 42], [56, 54], [42, 54])),
    ],
  ],

  rice: [
    '#e3d3ae',
    c => [
      area(c, 6, [32, 26], [68, 26], [74, 82], [26, 82]),
      line(darker(c), 1.6, [30, 24], [70, 24]),
      box(leaf, 3, [34, 42], [66, 70]),
      ...[[44, 52], [50, 58], [56, 52], [47, 63], [54, 64]].map(([x, y]) => line(white, 1.3, [x, y], [x + 2, y - 3])), // prettier-ignore
    ],
  ],
  pulses: [
    '#f2b632',
    c => [
      area(mix(c, white, 0.75), 5, [28, 20], [72, 20], [74, 82], [26, 82]),
      ...Array.from({length: 15}, (_, seed) =>
        dot(seed % 2 ? c : darker(c), 33 + 8.5 * (seed % 5), 56 + 9 * Math.floor(seed / 5), 4.4),
      ),
      box('#d8403f', 2, [34, 28], [66, 42]),
    ],
  ],
  spices: [
    '#d8403f',
    c => [
      box('#343a46', 3, [34, 14], [66, 26]),
      area(c, 4, [34, 32], [66, 32], [68, 82], [32, 82]),
      label(46, 70),
      line(c, 2.4, ...bow([40, 62], [52, 64], [58, 53])),
      line(leaf, 1.2, [58, 53], [61, 50]),
    ],
  ],
  turmeric: [
    '#f0a81c',
    c => [
      box('#343a46', 3, [34, 14], [66, 26]),
      area(c, 4, [34, 32], [66, 32], [68, 82], [32, 82]),
      label(46, 70),
      line(darker(c), 4, [42, 62], [57, 58]),
      line(darker(c), 2.6, [48, 60], [46, 53]),
      line(darker(c), 2.6, [54, 59], [58, 52]),
    ],
  ],
  tea: [
    '#99653c',
    c => [
      box(c, 3, [26, 18], [74, 84]),
      box(gold, 1, [26, 30], [74, 34]),
      label(42, 72),
      area(leaf, 1, ...bow([40, 64], [42, 48], [60, 50]), ...bow([60, 50], [58, 66], [40, 64])),
    ],
  ],
  dairy: [
    '#f2b632',
    c => [
      box('#2e9363', 3, [28, 18], [72, 30]),
      area(mix(c, cream, 0.3), 6, [32, 36], [68, 36], [70, 80], [30, 80]),
      label(48, 70),
      dot(c, 50, 59, 7),
    ],
  ],
  snacks: [
    '#d8403f',
    c => [
      area(c, 2, [28, 18], [72, 18], [68, 50], [72, 82], [28, 82], [32, 50]),
      line(lighter(c), 1, [28, 23], [72, 23]),
      line(lighter(c), 1, [28, 77], [72, 77]),
      ...[9, 5].map(radius => line(gold, 1.8, ...arc(50, 50, radius))),
    ],
  ],
  honey: [
    '#e09a25',
    c => [
      box('#99653c', 3, [32, 18], [68, 30]),
      area(c, 7, [35, 38], [65, 38], [70, 78], [30, 78]),
      label(48, 70),
      line(c, 1.6, ...[0, 1, 2, 3, 4, 5, 6].map(side => arc(50, 59, 7, side / 6, side / 6)[0])),
    ],
  ],

  toy: [
    '#d8403f',
    c => [
      line('#99653c', 2, [50, 16], [50, 80]),
      ...[colours.navy, colours.green, colours.yellow, c].map((ring, row) =>
        box(ring, 6, [22 + 5 * row, 66 - 14 * row], [78 - 5 * row, 80 - 14 * row]),
      ),
      dot(colours.blue, 50, 17, 6),
    ],
  ],
  notebook: [
    '#3577d4',
    c => [
      box(darker(c), 3, [30, 16], [76, 88]),
      box(white, 2, [28, 15], [73, 85]),
      box(c, 3, [26, 12], [71, 82]),
      box(cream, 2, [38, 26], [63, 42]),
      ...[22, 36, 50, 64].map(y => line(steel, 1.4, [22, y], [31, y])),
    ],
  ],
  book: [
    '#b5543a',
    c => [
      box(darker(c), 3, [32, 18], [76, 88]),
      box(cream, 2, [30, 16], [73, 85]),
      box(c, 3, [26, 12], [70, 82]),
      line(white, 2, [36, 30], [60, 30]),
      line(white, 2, [40, 40], [56, 40]),
      dot(colours.yellow, 48, 62, 8),
    ],
  ],
};
