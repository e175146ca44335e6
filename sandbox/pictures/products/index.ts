import {box, type Drawing, mix} from '../shapes';
import {electronics} from './electronics';
import {everyday} from './everyday';
import {fashion} from './fashion';
import {home} from './home';
import {kitchen} from './kitchen';
import {colours, type Pieces, white} from './piece';

const pieces: Pieces = {...kitchen, ...electronics, ...fashion, ...home, ...everyday};

/** A product's picture by its name, such as `saree-maroon` or `rice`. */
export function drawProduct(name: string): Drawing | undefined {
  const [, kind, colour] = /^(.*)-([a-z]+)$/.exec(name) ?? [];
  const isPlain = name in pieces;
  if (!isPlain && !(kind in pieces)) return undefined;
  const [usual, shapes] = pieces[isPlain ? name : kind];
  const main = (!isPlain && colours[colour]) || usual;
  const ground = box(mix(main, white, 0.86), 0, [0, 0], [100, 100]);
  return {width: 100, height: 100, shapes: [ground, ...shapes(main)]};
}
