import {type Upload, type UploadReply} from '../uploads';

export class UnreadableFile extends Error {}

export const upload = jest.fn(async (_upload: Upload): Promise<UploadReply> => ({
  status: 200,
  headers: {},
  body: '',
}));
