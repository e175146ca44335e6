import {PixelRatio} from 'react-native';

interface ImageSize {
  /** In layout units, as on the screen. */
  width?: number;
  height?: number;
  quality?: number;
}

/** Fills the size and quality into the address of a marketplace image. */
export function getUrl(url?: string | null, {width, height, quality}: ImageSize = {}) {
  const pixels = (size?: number) => String(PixelRatio.getPixelSizeForLayoutSize(size || 100));
  const sized = (url ?? '')
    .replace('{@height}', () => pixels(height))
    .replace('{@width}', () => pixels(width));
  return quality ? sized.replace('{@quality}', String(quality)) : sized.split('?')[0];
}
