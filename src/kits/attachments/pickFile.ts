import {Platform} from 'react-native';
import {type PickedDocument, pickDocuments} from '@/platform/documentPicker';
import {toJpeg} from '@/platform/photoConverter';
import {dropPicked} from '@/platform/pickedFiles';
import {picked} from '@/ui/files';

/** Photos as iPhones keep them, and few others can show them. */
const heic = /\.heic$/i;

/** One of the phone's files. Nothing when the seller backs out, or it can't be read. */
export async function pickFile(
  mediaTypes?: string | string[],
): Promise<PickedDocument | undefined> {
  try {
    const [file] = await picked(pickDocuments(false, mediaTypes));
    if (!file || Platform.OS !== 'ios' || !heic.test(file.name)) return file;
    const uri = await toJpeg(file.uri).finally(() => dropPicked(file.uri));
    return {...file, uri, name: file.name.replace(heic, '.jpg'), type: 'image/jpg'};
  } catch {
    return undefined;
  }
}
