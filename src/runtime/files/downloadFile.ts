import {
  dropFile,
  fetchFile,
  fileFromBase64,
  openFile,
  saveFile,
  saveFolders,
  type FetchedFile,
} from '@/platform/files';
import {
  mobileApiTarget,
  refusedCall,
  RequestFailure,
  trying,
  withRetries,
  withTokenRefresh,
} from '@/runtime/net';
import {withinSession} from '@/runtime/storage';
import {isRecord, parseJson} from '@/runtime/util';
import {LONGEST_SILENCE, whileHeard} from './whileHeard';

type Headers = Record<string, string>;

/** A file where the seller finds it. */
export interface SavedFile {
  /** Rejects when the phone has nothing to show it with. */
  open(): Promise<void>;
}

const PDF = '%PDF';

/** Best first. One that fails is given up until the app starts again. */
const folders = [...saveFolders];

async function keep(uri: string, fileName: string, isPicture = false): Promise<SavedFile> {
  const name = fileName.replaceAll('/', '-');
  const save = async (): Promise<string> => {
    try {
      return await saveFile(uri, name, folders[0]);
    } catch (error) {
      // A picture is looked for in the gallery or not at all; a document can still be opened.
      if (isPicture || folders.length === 1) throw error;
      folders.shift();
      return save();
    }
  };
  try {
    const saved = await save();
    return {open: () => openFile(saved, name)};
  } finally {
    await dropFile(uri);
  }
}

interface Wanted {
  url: string;
  extraHeaders: Headers;
  timeout?: number;
}

/** A report may take the server a while. Both tries last as long as phones would wait for one. */
const LONGEST_WORK = 35_000;

const fetchFromServer = withRetries(
  withTokenRefresh(async ({url, extraHeaders, timeout}: Wanted): Promise<FetchedFile> => {
    const {isOurs, ...target} = mobileApiTarget(url, extraHeaders);
    const file = await whileHeard(
      (signal, onProgress) => fetchFile(target.url, target.headers, {signal, onProgress}),
      timeout,
    );
    if (file.status === 200 && file.size > 0) return file;
    const body = parseJson(await file.text(), undefined);
    await dropFile(file.uri);
    const message = isRecord(body) && typeof body.message === 'string' ? body.message : '';
    // Only our own server may say that the session is over.
    const reply = {status: file.status, statusText: '', headers: {}, body};
    throw new RequestFailure(message, isOurs ? reply : undefined, refusedCall(reply).end);
  }),
  {longest: [LONGEST_SILENCE, LONGEST_WORK]},
);

/**
 * Downloads a document and saves it. Rejects with the server's message when that fails. Nothing comes of it
 * once the seller has gone.
 */
export async function saveDocument(
  url: string,
  fileName: string,
  extraHeaders: Headers = {},
): Promise<SavedFile> {
  const fetching = trying(url, () => fetchFromServer({url, extraHeaders}));
  const {uri, head} = await withinSession(fetching, late => dropFile(late.uri));
  // A network that wants a login answers with its own page, and with status 200.
  if (/\.pdf$/i.test(fileName) && (await head(PDF.length)) !== PDF) {
    await dropFile(uri);
    throw new Error('No PDF came');
  }
  return keep(uri, fileName);
}

/** Saves a picture that a web page hands over as text. */
async function savePicture(text: string, fileName: string): Promise<SavedFile> {
  const [, data] = text.split('data:image/png;base64,');
  if (!data) throw new Error('Not a picture');
  return keep(await fileFromBase64(data), fileName, true);
}

/**
 * Saves an address, or a picture given as base64 text, under a name. Tells whether that worked and
 * never rejects.
 */
export async function downloadFile(
  fromUrl: string,
  fileName: string,
  extraHeaders: Headers = {},
  opensAfter = false,
  isBase64Picture = false,
): Promise<boolean> {
  try {
    const saved = isBase64Picture
      ? await savePicture(fromUrl, fileName)
      : await saveDocument(fromUrl, fileName, extraHeaders);
    // A phone that has nothing to show it with has it all the same.
    if (opensAfter) saved.open().catch(() => {});
    return true;
  } catch {
    return false;
  }
}
