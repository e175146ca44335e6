import {File} from '../area';
import {drawings, parcel} from './drawings';
import {png} from './png';
import {drawProduct} from './products';
import {svg} from './svg';

/** Each is drawn once: while it is, every other call waits. */
const bitmaps = new Map<string, Buffer>();

/** The picture of that file name, as `lunch-box.png` or `saree-maroon.svg`. */
export function picture(path: string): File {
  const [, name, ending] = /([^/]*)\.(\w+)$/.exec(path) ?? [];
  const draw = () => drawings[name] ?? drawProduct(name) ?? parcel;
  if (ending === 'svg') return new File('image/svg+xml', svg(draw()));
  const bitmap = bitmaps.get(name) ?? png(draw());
  bitmaps.set(name, bitmap);
  return new File('image/png', bitmap);
}
