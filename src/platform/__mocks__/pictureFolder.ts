import {type Picture} from '../pictureEditor';

/** Tests watch its methods: `jest.spyOn(Sandbox.prototype, 'clearDir')`. */
export class Sandbox {
  async clearDir(): Promise<void> {}

  async moveItHere(picture: Picture): Promise<Picture> {
    return picture;
  }

  async downloadFile(url: string): Promise<Picture> {
    return {uri: url, type: 'image/jpeg'};
  }
}

export const sizeOfFile = jest.fn(async (_uri: string) => 1000);
