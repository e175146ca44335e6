import {type Picture} from './pictureEditor';

/** A browser holds pictures in its memory, until it is told to let them go. */
export class Sandbox {
  private readonly held: string[] = [];

  async moveItHere(picture: Picture): Promise<Picture> {
    this.held.push(picture.uri);
    return picture;
  }

  async downloadFile(url: string): Promise<Picture> {
    const reply = await fetch(url);
    if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
    const picture = await reply.blob();
    return this.moveItHere({uri: URL.createObjectURL(picture), type: picture.type});
  }

  async clearDir(): Promise<void> {
    this.held.splice(0).forEach(uri => URL.revokeObjectURL(uri));
  }
}

export const sizeOfFile = async (uri: string): Promise<number> =>
  (await (await fetch(uri)).blob()).size;
