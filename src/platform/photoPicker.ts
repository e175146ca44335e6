import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';
import {type PickedDocument} from './documentPicker';

const extension = /\.[^./]*$/;

/** iPhones keep a photo's old name when they hand it over as a JPEG. */
const nameOf = (uri: string, name = uri.slice(uri.lastIndexOf('/') + 1)): string =>
  /\.hei[cf]$/i.test(name) && !/\.hei[cf]$/i.test(uri) ? name.replace(extension, '.jpg') : name;

/** Lets the seller choose among the phone's photos: one or several, or none by backing out. */
export async function pickPhotos(): Promise<PickedDocument[]> {
  const {assets} = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: true,
    preferredAssetRepresentationMode: Representation.Compatible,
  });
  return (assets ?? []).map(({uri, fileName, fileSize = 0, mimeType = 'image/jpeg'}) => ({
    uri,
    name: nameOf(uri, fileName ?? undefined),
    size: fileSize,
    type: mimeType,
  }));
}
