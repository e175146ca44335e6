import {File} from '../area';
import {drawings, parcel} from './drawings';
import {png} from './png';
import {svg} from './svg';

/** Draws the picture of that file name, as `lunch-box.png` or `lunch-box.svg`. */
export function picture(path: string): File {
  const [, name, ending] = /([^/]*)\.(\w+)$/.exec(path) ?? [];
  const drawing = drawings[name] ?? parcel;
  return ending === 'svg'
    ? new File('image/svg+xml', svg(drawing))
    : new File('image/png', png(drawing));
}
