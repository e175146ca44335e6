/*
 * Edits pictures that are really short texts, so that a journey can see from the words what was
 * done to them. Each edit works out the new size and adds to the words, and `save` writes them in
 * the form that `read` takes, so a saved picture can be edited again. Edits are chained on a
 * promise, and an error in one of them comes out at `renderAsync`.
 */
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {pathToFileURL} from 'node:url';
import {type RunningApp} from '../RunningApp';
import {disk, pathOf} from './disk';
import {type Modules} from './modules';

/** Kept as a text, such as "400x300 A lunch box, turned by -90". */
interface Picture {
  width: number;
  height: number;
  shows: string;
}

interface Box {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

function read(uri: string): Picture {
  // Without a match the list is empty and `shows` is undefined, which the next line refuses, as it
  // does a text with nothing after the size.
  const [, width, height, shows] =
    /^(\d+)x(\d+) (.*)/.exec(readFileSync(pathOf(uri), 'utf8')) ?? [];
  if (!shows) throw new Error(`Could not load the image: ${uri}`);
  return {width: Number(width), height: Number(height), shows};
}

/**
 * The sides swap unless the angle is a multiple of 180: 400x300 turned by -90 becomes 300x400,
 * turned by 180 it stays 400x300.
 */
const turn = ({width, height, shows}: Picture, degrees: number): Picture => ({
  ...(degrees % 180 ? {width: height, height: width} : {width, height}),
  shows: `${shows}, turned by ${degrees}`,
});

function cut(picture: Picture, {originX, originY, width, height}: Box): Picture {
  // A cut may touch the edge: of a width of 400, `originX` 100 with `width` 300 passes, 101 with
  // 300 throws.
  const isInside = originX + width <= picture.width && originY + height <= picture.height;
  if (!isInside) throw new Error('Invalid crop options has been passed');
  return {width, height, shows: `${picture.shows}, cut at ${originX},${originY}`};
}

/** As `expo-image-manipulator` works on pictures. */
export function pictures({phone}: RunningApp): Modules {
  const room = disk(phone);

  async function save({width, height, shows}: Picture, format: string) {
    const folder = room.folder('cache/ImageManipulator');
    // A random name keeps one result from replacing another; what is not 'png' ends in 'jpg'.
    const path = join(folder, `${crypto.randomUUID()}.${format === 'png' ? 'png' : 'jpg'}`);
    try {
      room.writeWhole(path, `${width}x${height} ${shows}`);
    } catch (error) {
      // Android does not say that the end of the picture found no room.
      if (phone.system === 'ios') throw error;
    }
    return {uri: pathToFileURL(path).href, width, height};
  }

  // Each step returns a new editor on a new promise, so two edits that start from the same one
  // don't touch each other.
  const edit = (picture: Promise<Picture>) => ({
    rotate: (degrees: number) => edit(picture.then(known => turn(known, degrees))),
    crop: (box: Box) => edit(picture.then(known => cut(known, box))),
    async renderAsync() {
      const done = await picture;
      return {...done, saveAsync: ({format}: {format: string}) => save(done, format)};
    },
  });
  // The async wrapper turns what `read` throws into a rejection, so `manipulate` itself does not
  // throw.
  return {ExpoImageManipulator: {manipulate: (uri: string) => edit((async () => read(uri))())}};
}
