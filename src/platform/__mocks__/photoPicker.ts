import {type PickedDocument} from '../documentPicker';

export const pickPhotos = jest.fn(async (): Promise<PickedDocument[]> => []);
