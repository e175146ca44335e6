import {
  CameraType,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';
import {Platform} from 'react-native';
import {askForCamera} from './cameraPermission';
import {type PickedDocument} from './documentPicker';

const extension = /\.[^./]*$/;

/** iPhones keep a photo's old name when they hand it over as a JPEG. */
const nameOf = (uri: string, name = uri.slice(uri.lastIndexOf('/') + 1)): string =>
  /\.hei[cf]$/i.test(name) && !/\.hei[cf]$/i.test(uri) ? name.replace(extension, '.jpg') : name;

const documentsOf = ({assets}: ImagePickerResult): PickedDocument[] =>
  (assets ?? []).map(({uri, fileName, fileSize = 0, mimeType = 'image/jpeg'}) => ({
    uri,
    name: nameOf(uri, fileName ?? undefined),
    size: fileSize,
    type: mimeType,
  }));

/** Lets the seller choose among the phone's photos: one or several, or none by backing out. */
export const pickPhotos = async (multiple = true): Promise<PickedDocument[]> =>
  documentsOf(
    await launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: multiple,
      preferredAssetRepresentationMode: Representation.Compatible,
    }),
  );

/** Opens the phone's own camera for one photo; none when the seller backs out. */
export const takePhoto = async (): Promise<PickedDocument[]> =>
  documentsOf(await launchCameraAsync({mediaTypes: ['images'], cameraType: CameraType.back}));

/** Whether the seller can take photos here, and allows it. A computer's browser would offer files. */
export const canTakePhotos = async (
  explanation: Parameters<typeof askForCamera>[0],
): Promise<boolean> =>
  Platform.OS === 'web'
    ? matchMedia('(pointer: coarse)').matches
    : (await askForCamera(explanation)) === 'granted';
