import {PermissionsAndroid, Platform} from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import {freeName, mediaTypeOf} from './fileNames';

const {android, fs, ios, MediaCollection} = ReactNativeBlobUtil;

export interface FetchedFile {
  /** Where the answer lies until it is saved or dropped. */
  uri: string;
  /** Whether anything came, and found room. */
  isWhole: boolean;
  status: number;
  text(): Promise<string>;
  /** Its first bytes, for what tells the kinds of files apart. */
  head(length: number): Promise<string>;
}

/** Of a file on its way. */
export interface Line {
  /** Ends it. */
  signal: AbortSignal;
  /** Told whenever more of it has come. */
  onProgress: () => void;
}

export type Folder = 'documents' | 'downloads' | 'cache';

/** Where files are saved, the best place first. The seller cannot see into the cache. */
export const saveFolders: readonly Folder[] =
  Platform.OS === 'ios' ? ['documents'] : ['downloads', 'cache'];

let held = 0;
const newUri = () => `${fs.dirs.CacheDir}/held-${Date.now()}-${++held}`;

export async function dropFile(uri: string): Promise<void> {
  if (await fs.exists(uri)) await fs.unlink(uri);
}

/** Of a file that is not written whole, nothing stays. */
async function written<Result>(uri: string, writing: Promise<Result>): Promise<Result> {
  try {
    return await writing;
  } catch (error) {
    await dropFile(uri);
    throw error;
  }
}

/** Resolves with whatever the server answers; rejects when no answer came. */
export async function fetchFile(
  url: string,
  headers: Record<string, string>,
  {signal, onProgress}: Line,
): Promise<FetchedFile> {
  const uri = newUri();
  const fetching = ReactNativeBlobUtil.config({path: uri}).fetch('GET', url, headers);
  signal.addEventListener('abort', () => fetching.cancel());
  let received = 0;
  const hear = (bytes: number) => {
    received = bytes;
    onProgress();
  };
  const reply = await written(uri, fetching.progress(hear));
  const size = (await fs.exists(uri)) ? (await fs.stat(uri)).size : 0;
  return {
    uri,
    // A full iPhone says nothing of what it could not keep.
    isWhole: size > 0 && size >= received,
    status: reply.info().status,
    text: () => fs.readFile(uri, 'utf8'),
    async head(length) {
      const part = `${uri}-head`;
      await written(part, fs.slice(uri, part, 0, length));
      // As text, an iPhone reads nothing from a picture.
      const bytes: number[] = await fs.readFile(part, 'ascii');
      await dropFile(part);
      return String.fromCharCode(...bytes);
    },
  };
}

export async function fileFromBase64(data: string): Promise<string> {
  const uri = newUri();
  await written(uri, fs.writeFile(uri, data, 'base64'));
  return uri;
}

/** The shared Downloads of Android 10 and later take files only through the phone's media store. */
async function copyToMediaStore(uri: string, name: string): Promise<string> {
  const file = {name, parentFolder: '', mimeType: mediaTypeOf(name)};
  const saved = await MediaCollection.createMediafile(file, 'Download');
  await written(saved, MediaCollection.writeToMediafile(saved, uri));
  return saved;
}

async function pathOf(folder: Folder): Promise<string> {
  if (folder === 'documents') return fs.dirs.DocumentDir;
  if (folder === 'cache') return fs.dirs.CacheDir;
  await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);
  const path = fs.dirs.LegacyDownloadDir;
  if (!(await fs.exists(path))) await fs.mkdir(path);
  return path;
}

/** Copies a held file to where the seller finds it, and tells where that is. */
export async function saveFile(uri: string, name: string, folder: Folder): Promise<string> {
  if (folder === 'downloads' && Number(Platform.Version) >= 29) return copyToMediaStore(uri, name);
  const path = await pathOf(folder);
  const saved = `${path}/${await freeName(name, taken => fs.exists(`${path}/${taken}`))}`;
  await written(saved, fs.cp(uri, saved));
  return saved;
}

/** Shows a saved file in an app of the seller's choice; rejects when none can show it. */
export async function openFile(saved: string, name: string): Promise<void> {
  if (Platform.OS === 'ios') await ios.openDocument(saved);
  // Without a title for the choice: with one, the library asks in a way that Android refuses.
  else await android.actionViewIntent(saved, mediaTypeOf(name));
}
