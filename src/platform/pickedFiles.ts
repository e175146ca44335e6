import {Directory, File, Paths} from 'expo-file-system';
import {strictAddress} from './fileNames';

/** Where the phone's choosers and cameras leave copies, and the app the pictures that it makes of them. */
const folders = ['Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker', 'images'];

/** Nobody needs this copy any more. */
export function dropPicked(uri: string): void {
  const copy = new File(strictAddress(uri));
  if (copy.exists) copy.delete();
}

/** No seller comes back to any of them. */
export function dropAllPicked(): void {
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
