import {type Upload, type UploadReply} from '../uploads';

export class UnreadableFile extends Error {
  constructor(readonly reason: string) {
    super(reason);
  }
}

export const upload = jest.fn(async (_upload: Upload): Promise<UploadReply> => ({
  status: 200,
  headers: {},
  body: '',
}));
