import {Directory, File, Paths} from 'expo-file-system';
import {strictAddress} from './fileNames';

/** Where the phone's choosers and cameras leave copies, and the app the pictures that it makes of them. */
const folders = ['Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker', 'images'];

function drop(copy: File | Directory): void {
  try {
    if (copy.exists) copy.delete();
  } catch {
    // The phone empties its cache one day; the seller has other things to do.
  }
}

/** Nobody needs this copy any more. */
export const dropPicked = (uri: string): void => drop(new File(strictAddress(uri)));

/** After a logout no half-written work can name a copy any more. */
export const dropAllPicked = (): void =>
  folders.forEach(name => drop(new Directory(Paths.cache, name)));
