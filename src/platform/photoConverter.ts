import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';

/** The address of a copy that everybody can open. */
export async function toJpeg(uri: string): Promise<string> {
  const picture = await ImageManipulator.manipulate(uri).renderAsync();
  const copy = await picture.saveAsync({format: SaveFormat.JPEG});
  return copy.uri;
}
