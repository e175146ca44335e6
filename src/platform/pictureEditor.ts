import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';

export interface Picture {
  uri: string;
  /** Media type. */
  type: string;
}

export interface PictureSize {
  width: number;
  height: number;
}

/** What is left of a picture: its edges, as parts of the whole from 0 to 1. */
export interface CropBox {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** As the picture is looked at: a phone may store it lying on its side. */
export async function measurePicture(uri: string): Promise<PictureSize> {
  const {width, height} = await ImageManipulator.manipulate(uri).renderAsync();
  return {width, height};
}

/**
 * A copy of the picture after some quarter turns to the left, cut to the box. It is a PNG only if the
 * picture was one: a photo would grow many times larger.
 */
export async function cropPicture(
  {uri, type}: Picture,
  {width, height}: PictureSize,
  turns: number,
  {left, top, right, bottom}: CropBox,
): Promise<Picture> {
  const [across, down] = turns % 2 ? [height, width] : [width, height];
  const originX = Math.floor(left * across);
  const originY = Math.floor(top * down);
  const cropped = await ImageManipulator.manipulate(uri)
    .rotate(-90 * turns)
    .crop({
      originX,
      originY,
      width: Math.max(1, Math.floor(right * across) - originX),
      height: Math.max(1, Math.floor(bottom * down) - originY),
    })
    .renderAsync();
  const isPng = type === 'image/png';
  const format = isPng ? SaveFormat.PNG : SaveFormat.JPEG;
  const saved = await cropped.saveAsync({format, compress: 1});
  return {uri: saved.uri, type: isPng ? type : 'image/jpeg'};
}
