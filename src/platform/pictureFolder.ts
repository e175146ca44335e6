import {Directory, File, Paths} from 'expo-file-system';
import {newName, newPictureName, strictAddress} from './fileNames';
import {type Picture} from './pictureEditor';

/** Room of a screen's own for the pictures that it works on. */
export class Sandbox {
  private readonly folder = new Directory(Paths.cache, 'images', newName());

  private newFile(type: string) {
    this.folder.create({intermediates: true, idempotent: true});
    return new File(this.folder, newPictureName(type));
  }

  async moveItHere({uri, type}: Picture): Promise<Picture> {
    const file = this.newFile(type);
    await new File(strictAddress(uri)).move(file);
    return {uri: file.uri, type};
  }

  /** Rejects unless the server sends the picture. */
  async downloadFile(url: string): Promise<Picture> {
    const type = /\.png(\?|$)/i.test(url) ? 'image/png' : 'image/jpeg';
    const {uri} = await File.downloadFileAsync(strictAddress(url), this.newFile(type));
    return {uri, type};
  }

  async clearDir(): Promise<void> {
    if (this.folder.exists) this.folder.delete();
  }
}

/** In bytes; 0 for a file that can't be read. */
export const sizeOfFile = async (uri: string): Promise<number> => new File(strictAddress(uri)).size;
