import {type PickedDocument} from '../documentPicker';

export const pickPhotos = jest.fn(async (): Promise<PickedDocument[]> => []);
export const takePhoto = jest.fn(async (): Promise<PickedDocument[]> => []);
export const canTakePhotos = jest.fn(async () => true);
