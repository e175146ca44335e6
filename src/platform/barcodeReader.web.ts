import type {BarcodeDetector, BarcodeDetectorOptions} from 'barcode-detector';
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm';

async function loadReader(options?: BarcodeDetectorOptions): Promise<BarcodeDetector> {
  const reader = await import('barcode-detector');
  // By itself it would fetch this file from somebody else's server.
  reader.prepareZXingModule({overrides: {locateFile: () => readerFile}});
  return new reader.BarcodeDetector(options);
}

/** Loads the real reader with the first picture that it is shown. */
class LateBarcodeDetector {
  private reader?: Promise<BarcodeDetector>;

  constructor(private readonly options?: BarcodeDetectorOptions) {}

  async detect(picture: ImageBitmapSource) {
    this.reader ??= loadReader(this.options);
    try {
      return await (await this.reader).detect(picture);
    } catch (error) {
      this.reader = undefined; // the next picture tries again
      throw error;
    }
  }
}

/** Few browsers read barcodes by themselves; the camera takes the reader that it finds here. */
export function provideBarcodeReader(): void {
  const browser = globalThis as {BarcodeDetector?: unknown};
  browser.BarcodeDetector ??= LateBarcodeDetector;
}
