import {extname, join} from 'node:path';
import {pathToFileURL} from 'node:url';
import {type RunningApp} from '../RunningApp';
import {disk} from './disk';
import {type Modules} from './modules';

/** A photo or document of the seller's. */
export interface OwnFile {
  name: string;
  mimeType: string;
  content: string;
}

/** Where the seller picks photos and documents: the app gets copies in its cache, under names that say nothing. */
export function choosers({phone}: RunningApp): Modules {
  const room = disk(phone);
  const pickInto = (name: string) => async () => {
    const folder = room.folder(`cache/${name}`);
    const assets = phone.picks.map(({name, mimeType, content}) => {
      const copy = join(folder, crypto.randomUUID() + extname(name));
      room.writeWhole(copy, content);
      const size = content.length;
      // Each library has its own words for the same.
      return {uri: pathToFileURL(copy).href, mimeType, name, size, fileName: name, fileSize: size};
    });
    return assets.length ? {canceled: false, assets} : {canceled: true, assets: null};
  };
  return {
    ExponentImagePicker: {launchImageLibraryAsync: pickInto('ImagePicker')},
    ExpoDocumentPicker: {getDocumentAsync: pickInto('DocumentPicker')},
  };
}
