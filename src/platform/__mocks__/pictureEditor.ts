import {type CropBox, type Picture, type PictureSize} from '../pictureEditor';

export const measurePicture = jest.fn(async (): Promise<PictureSize> => ({
  width: 400,
  height: 300,
}));

export const cropPicture = jest.fn(
  async ({type}: Picture, _size: PictureSize, _turns: number, _box: CropBox): Promise<Picture> => ({
    uri: 'file:///cache/cropped',
    type,
  }),
);
