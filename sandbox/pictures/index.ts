import {File} from '../area';
import {drawings, parcel} from './drawings';
import {png} from './png';
import {type Drawing} from './shapes';
import {svg} from './svg';

/** Each is drawn once: while it is, every other call waits. */
const bitmaps = new Map<Drawing, Buffer>();

function bitmap(drawing: Drawing): Buffer {
  const drawn = bitmaps.get(drawing) ?? png(drawing);
  bitmaps.set(drawing, drawn);
  return drawn;
}

/** Draws the picture of that file name, as `lunch-box.png` or `lunch-box.svg`. */
export function picture(path: string): File {
  const [, name, ending] = /([^/]*)\.(\w+)$/.exec(path) ?? [];
  const drawing = drawings[name] ?? drawings[name.replace(/-[a-z]+$/, '')] ?? parcel;
  return ending === 'svg'
    ? new File('image/svg+xml', svg(drawing))
    : new File('image/png', bitmap(drawing));
}
