import {crc32, deflateSync} from 'node:zlib';
import {type Drawing, type Shape} from './shapes';

/** For phones, whose pictures are bitmaps. Enough pixels for the sharpest screens by default. */
export function png({width, height, shapes}: Drawing, pixelsPerUnit = 3): Buffer {
  const [columns, rows] = [width, height].map(size => Math.round(size * pixelsPerUnit));
  const pixels = new Float32Array(columns * rows * 4);
  for (const shape of shapes) paint(shape, pixels, columns, rows, pixelsPerUnit);

  const scanlines = Buffer.alloc(rows * (1 + columns * 4));
  for (let row = 0; row < rows; row++) {
    const start = row * columns * 4;
    scanlines.set(pixels.subarray(start, start + columns * 4), row * (1 + columns * 4) + 1);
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

/** Lays a shape over the pixels; one that the edge runs through is covered in part. */
function paint(
  shape: Shape,
  pixels: Float32Array,
  columns: number,
  rows: number,
  pixelsPerUnit: number,
): void {
  const {colour, pen, points} = shape;
  const paint = [1, 3, 5].map(start => parseInt(colour.slice(start, start + 2), 16));
  const reach = (axis: 0 | 1, size: number) => {
    const places = points.map(point => point[axis]);
    const first = Math.floor((Math.min(...places) - pen) * pixelsPerUnit) - 1;
    const last = Math.ceil((Math.max(...places) + pen) * pixelsPerUnit) + 1;
    return [Math.max(0, first), Math.min(size, last)];
  };
  const [left, right] = reach(0, columns);
  const [top, bottom] = reach(1, rows);
  for (let row = top; row < bottom; row++) {
    for (let column = left; column < right; column++) {
      const x = (column + 0.5) / pixelsPerUnit;
      const y = (row + 0.5) / pixelsPerUnit;
      const cover = Math.min(1, 0.5 - distance(shape, x, y) * pixelsPerUnit);
      if (cover <= 0) continue;
      const start = (row * columns + column) * 4;
      const below = (pixels[start + 3] / 255) * (1 - cover);
      const opacity = cover + below;
      paint.forEach((part, index) => {
        pixels[start + index] = (part * cover + pixels[start + index] * below) / opacity;
      });
      pixels[start + 3] = opacity * 255;
    }
  }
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
  for (let index = 0; index < points.length; index++) {
    const [x0, y0] = points[index === 0 ? points.length - 1 : index - 1];
    const [x1, y1] = points[index];
    if (y0 > y !== y1 > y && x < x1 + ((y - y1) * (x0 - x1)) / (y0 - y1)) isInside = !isInside;
    if (!isArea && index === 0 && points.length > 1) continue;
    const length = (x1 - x0) ** 2 + (y1 - y0) ** 2;
    const along = length && ((x - x0) * (x1 - x0) + (y - y0) * (y1 - y0)) / length;
    const share = Math.min(1, Math.max(0, along));
    const [dx, dy] = [x - x0 - share * (x1 - x0), y - y0 - share * (y1 - y0)];
    nearest = Math.min(nearest, dx * dx + dy * dy);
  }
  return (isArea && isInside ? -Math.sqrt(nearest) : Math.sqrt(nearest)) - pen;
}
