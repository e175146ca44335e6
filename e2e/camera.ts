import {readFileSync} from 'node:fs';
import {type Page} from 'playwright-core';
import {prepareZXingModule, writeBarcode, type WriterOptions} from 'zxing-wasm/writer';

const writer = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
prepareZXingModule({overrides: {wasmBinary: new Uint8Array(writer).buffer}});

/** From the next page on, the browser has a camera, and this barcode lies before it. */
export async function showBarcode(
  page: Page,
  text: string,
  format: WriterOptions['format'] = 'Code128',
) {
  const {svg, error} = await writeBarcode(text, {format, scale: 3});
  if (error) throw new Error(error);
  await page.addInitScript(
    ([picture]) => {
      navigator.mediaDevices.getUserMedia = async () => {
        const canvas = Object.assign(document.createElement('canvas'), {width: 640, height: 480});
        const image = new Image();
        image.src = `data:image/svg+xml,${encodeURIComponent(picture)}`;
        await image.decode();
        const paper = canvas.getContext('2d')!;
        // A canvas that stands still sends no pictures.
        setInterval(() => {
          paper.fillStyle = 'white';
          paper.fillRect(0, 0, 640, 480);
          paper.drawImage(image, (640 - image.width) / 2, (480 - image.height) / 2);
        }, 100);
        return canvas.captureStream(10);
      };
    },
    [svg],
  );
}

/** From the next page on, whoever asks for the camera is refused. */
export const refuseCamera = (page: Page) =>
  page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException('Permission denied', 'NotAllowedError');
    };
  });
