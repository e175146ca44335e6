import {type PickedAttachments} from '@/kits/attachments';
import {type Attachment, type UploadResult} from '@/runtime/files';
import {sendFile} from '../shared/sendFile';

const ending = (text: string) => /\.(\w+)$/.exec(text)?.[1];

/**
 * Photos are numbered. A picked file keeps its name, unless that lacks an ending, as in some clouds, or
 * could not travel in a header: those hold plain ASCII only.
 */
export function nameOf(
  {uri, name, type}: Attachment,
  from: PickedAttachments['from'],
  number: number,
): string {
  if (from === 'file' && /^[\x20-\x7e]*\.\w+$/.test(name)) return name;
  const extension = ending(uri) ?? ending(name) ?? type.split('/').pop();
  return `TVG_File_${number}.${extension}`;
}

const FOLDER = '/attachments';

/** Claims name their files by the place in the store, without its address. */
export async function sendProof(file: Attachment): Promise<UploadResult<{url: string}>> {
  const {response, error} = await sendFile(file);
  const url = response?.url ?? '';
  const start = url.indexOf(FOLDER);
  return start < 0 ? {error: error ?? 'No place'} : {response: {url: url.slice(start)}};
}
