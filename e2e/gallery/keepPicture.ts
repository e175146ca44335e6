import {existsSync, mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {dirname} from 'node:path';
import {type Page} from 'playwright-core';

/** Fewer than a dot would have. */
const TOLERATED = 12;

/** Writes a picture over the last one, if a seller would see a difference. Tells whether it did. */
export async function keepPicture(file: string, picture: Buffer, page: Page): Promise<boolean> {
  if (existsSync(file)) {
    const pictures = [readFileSync(file), picture].map(png => png.toString('base64'));
    if (pictures[0] === pictures[1]) return false;
    if ((await page.evaluate(countDifferences, pictures)) <= TOLERATED) return false;
  }
  mkdirSync(dirname(file), {recursive: true});
  writeFileSync(file, picture);
  return true;
}

/**
 * Runs in the browser, which can read pictures. Another version of it may draw an edge a little
 * softer or a point aside: a colour only differs if the other picture has nothing like it around there.
 */
async function countDifferences(pictures: string[]): Promise<number> {
  const [before, after] = await Promise.all(
    pictures.map(async picture => {
      const image = new Image();
      image.src = `data:image/png;base64,${picture}`;
      await image.decode();
      const context = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
      context.drawImage(image, 0, 0);
      return context.getImageData(0, 0, image.width, image.height);
    }),
  );
  if (before.width !== after.width || before.height !== after.height) return Infinity;

  const line = 4 * before.width;
  const around = [-line, 0, line].flatMap(row => [row - 4, row, row + 4]);
  let differences = 0;
  for (let at = 0; at < before.data.length; at++) {
    if (before.data[at] === after.data[at]) continue;
    const isStrange = [
      [before.data, after.data],
      [after.data, before.data],
    ].some(([one, other]) => {
      const nearby = around.map(step => other[at + step] ?? other[at]);
      const [least, most] = [Math.min(...nearby), Math.max(...nearby)];
      const leeway = 4 + (most - least) / 4;
      return one[at] < least - leeway || one[at] > most + leeway;
    });
    if (isStrange) differences++;
  }
  return differences;
}
