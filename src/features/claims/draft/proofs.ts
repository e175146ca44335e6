import {type PickedAttachments} from '@/kits/attachments';
import {checkSupportFile} from '@/kits/conversation';
import {type Attachment, type UploadResult} from '@/runtime/files';
import {sendFile} from '../shared/sendFile';

/** A file that goes with a claim, and the field that it answers. */
export interface Proof extends Attachment {
  field: string;
}

const ending = (text: string) => /\.(\w+)$/.exec(text)?.[1];

/**
 * Photos are numbered. A picked file keeps its name, unless that could not travel in a header: those
 * hold plain ASCII only.
 */
export function nameOf(
  {uri, name, type}: Attachment,
  from: PickedAttachments['from'],
  number: number,
): string {
  if (from === 'file' && /^[\x20-\x7e]*$/.test(name)) return name;
  const extension = ending(uri) ?? ending(name) ?? type.split('/').pop();
  return `TVG_File_${number}.${extension}`;
}

/** What keeps a file from going with a claim; the empty text when nothing does. */
export const checkProof = async (file: Attachment): Promise<string> =>
  file.name.trim() && file.type.trim()
    ? checkSupportFile(file)
    : 'Incorrect file name format. Either name or extension is missing';

const FOLDER = '/attachments';

/** Claims name their files by the place in the store, without its address. */
export async function sendProof(file: Attachment): Promise<UploadResult<{path: string}>> {
  const {response, error} = await sendFile(file);
  const url = response?.url ?? '';
  const start = url.indexOf(FOLDER);
  return start < 0 ? {error: error ?? 'No place'} : {response: {path: url.slice(start)}};
}
