import {box, type Drawing, mix, placed, type Shape} from '../shapes';
import {electronics} from './electronics';
import {everyday} from './everyday';
import {fashion} from './fashion';
import {home} from './home';
import {kitchen} from './kitchen';
import {colours, cream, type Pieces, white} from './piece';

const pieces: Pieces = {...kitchen, ...electronics, ...fashion, ...home, ...everyday};

/** Further pictures of a product, all made of the first. */
const views: Record<string, (shapes: Shape[]) => Shape[]> = {
  side: shapes => placed(shapes, [50, 50], 0.6, 1),
  back: shapes => [...placed(shapes, [50, 50], -1, 1), box(cream, 1, [43, 54], [57, 64])],
  use: shapes => [
    box('#dbe7f3', 2, [60, 10], [90, 44]),
    box(white, 0, [74, 10], [76, 44]),
    box('#b98a5e', 0, [0, 74], [100, 100]),
    ...placed(shapes, [36, 54], 0.72),
    box(cream, 3, [70, 66], [86, 82]),
  ],
};

/** A product's picture by its name, such as `saree-maroon` or `rice`; from elsewhere, `rice_side`. */
export function drawProduct(path: string): Drawing | undefined {
  const [name, view] = path.split('_');
  const [, kind, colour] = /^(.*)-([a-z]+)$/.exec(name) ?? [];
  const isPlain = name in pieces;
  if (!isPlain && !(kind in pieces)) return undefined;
  const [usual, draw] = pieces[isPlain ? name : kind];
  const main = (!isPlain && colours[colour]) || usual;
  const ground = box(mix(main, white, 0.86), 0, [0, 0], [100, 100]);
  const shapes = draw(main);
  return {width: 100, height: 100, shapes: [ground, ...(views[view]?.(shapes) ?? shapes)]};
}
