/** Phones read barcodes by themselves. */
export const provideBarcodeReader = (): void => {};
