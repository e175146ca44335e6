import {crc32, deflateSync} from 'node:zlib';
import {type Drawing, type Shape} from './shapes';

const PIXELS_PER_UNIT = 2;

/** For phones, whose pictures are bitmaps. */
export function png({width, height, shapes}: Drawing): Buffer {
  const [columns, rows] = [width * PIXELS_PER_UNIT, height * PIXELS_PER_UNIT];
  const scanlines = Buffer.alloc(rows * (1 + columns * 4));
  const colours = shapes.map(({colour}) => parseInt(colour.slice(1), 16));
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const x = (column + 0.5) / PIXELS_PER_UNIT;
      const y = (row + 0.5) / PIXELS_PER_UNIT;
      const top = shapes.findLastIndex(shape => distance(shape, x, y) < 0);
      const colour = top < 0 ? 0 : colours[top] * 256 + 255;
      scanlines.writeUInt32BE(colour, row * (1 + columns * 4) + 1 + column * 4);
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(columns, 0);
  header.writeUInt32BE(rows, 4);
  header.set([8, 6], 8); // 8 bits each of red, green, blue and opacity
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(scanlines)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(content), 4);
  return Buffer.concat([frame.subarray(0, 4), content, frame.subarray(4)]);
}

/** From a point to the edge of a shape; negative inside it. */
function distance({points, pen, isArea}: Shape, x: number, y: number): number {
  let nearest = Infinity;
  let isInside = false;
  points.forEach(([x1, y1], index) => {
    const [x0, y0] = points.at(index - 1)!;
    if (y0 > y !== y1 > y && x < x1 + ((y - y1) * (x0 - x1)) / (y0 - y1)) isInside = !isInside;
    if (!isArea && index === 0 && points.length > 1) return;
    const length = (x1 - x0) ** 2 + (y1 - y0) ** 2;
    const along = length && ((x - x0) * (x1 - x0) + (y - y0) * (y1 - y0)) / length;
    const share = Math.min(1, Math.max(0, along));
    nearest = Math.min(nearest, Math.hypot(x - x0 - share * (x1 - x0), y - y0 - share * (y1 - y0)));
  });
  return isArea && isInside ? -1 : nearest - pen;
}
