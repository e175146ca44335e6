import {Directory, File, Paths, UploadType} from 'expo-file-system';
import {hasRoomFor} from './device';
import {type PickedDocument} from './documentPicker';
import {storableName, strictAddress} from './fileNames';

export interface Upload {
  url: string;
  headers: Record<string, string>;
  fields: Record<string, string>;
  file: Pick<PickedDocument, 'uri' | 'name' | 'type'>;
  /** Told the part that is sent, from 0 to 1. */
  onProgress?: (sent: number) => void;
  /** Ends it. */
  signal?: AbortSignal;
}

export interface UploadReply {
  status: number;
  headers: Record<string, string>;
  body: string;
}

/** What the seller picked can't be sent, however good the line is. */
export class UnreadableFile extends Error {
  constructor(readonly reason: 'gone' | 'no room' | 'refused') {
    super(reason);
  }
}

let uploads = 0;

/**
 * Posts a form with the file as its part "file". Resolves with whatever the server answers; rejects
 * when no answer came.
 */
export async function upload({
  url,
  headers,
  fields,
  file,
  onProgress,
  signal,
}: Upload): Promise<UploadReply> {
  const picked = new File(strictAddress(file.uri));
  if (!picked.exists) throw new UnreadableFile('gone');
  // Android copies it, and an iPhone writes the whole form down, which would fail as if the line were lost.
  if (!hasRoomFor(picked.size)) throw new UnreadableFile('no room');
  // Other apps may lend a file for a moment only, and the part is named after the file on disk.
  const folder = new Directory(Paths.cache, `upload-${Date.now()}-${++uploads}`);
  folder.create();
  try {
    const copy = new File(folder, storableName(file.name));
    await picked.copy(copy).catch(() => {
      throw new UnreadableFile('refused');
    });
    return await copy.upload(url, {
      uploadType: UploadType.MULTIPART,
      // In the background an iPhone would try for days, and never say that it failed.
      sessionType: 'foreground',
      fieldName: 'file',
      mimeType: file.type,
      parameters: fields,
      headers,
      signal,
      onProgress: ({bytesSent, totalBytes}) => onProgress?.(bytesSent / totalBytes),
    });
  } finally {
    folder.delete();
  }
}
