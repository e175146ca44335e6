import {
  dropFile,
  fetchFile,
  fileFromBase64,
  openFile,
  saveFile,
  saveFolders,
  type FetchedFile,
  type Folder,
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
import {needRoom} from './room';
import {LONGEST_SILENCE, whileHeard} from './whileHeard';

type Headers = Record<string, string>;

/** A file where the seller finds it. */
export interface SavedFile {
  /** Rejects when the phone has nothing to show it with. */
  open(): Promise<void>;
}

/** How files begin. A network that wants a login answers with its own page, and with status 200. */
const beginnings: [ending: RegExp, beginning: RegExp][] = [
  [/\.pdf$/i, /^%PDF/],
  [/\.(xlsx|jpe?g|png)$/i, /^[^\s<{]/],
];

async function isSound({head}: FetchedFile, name: string): Promise<boolean> {
  const beginning = beginnings.find(([ending]) => ending.test(name))?.[1];
  return !beginning || beginning.test(await head(4));
}

/** Best first. One that fails where the next takes the file is given up until the app starts again. */
let folders = saveFolders;

async function save(uri: string, fileName: string, isPicture = false): Promise<SavedFile> {
  // An iPhone shows no file whose name holds a question mark.
  const name = fileName.replace(/[/?]/g, '-');
  const saveIn = async ([folder, ...others]: readonly Folder[]): Promise<string> => {
    try {
      return await saveFile(uri, name, folder);
    } catch (error) {
      // A picture is looked for in the gallery or not at all; a document can still be opened.
      if (isPicture || others.length === 0) throw error;
      const saved = await saveIn(others);
      folders = others;
      return saved;
    }
  };
  const saved = await saveIn(folders);
  return {open: () => openFile(saved, name)};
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
    if (file.status === 200 && file.isWhole) return file;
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
  const fetching = trying(url, async () => {
    needRoom();
    return fetchFromServer({url, extraHeaders});
  });
  const file = await withinSession(fetching, late => dropFile(late.uri));
  try {
    if (!(await isSound(file, fileName))) throw new Error('Something else came');
    return await save(file.uri, fileName);
  } finally {
    await dropFile(file.uri);
  }
}

/** Saves a picture that a web page hands over as text. */
async function savePicture(text: string, fileName: string): Promise<SavedFile> {
  const [, data] = text.split('data:image/png;base64,');
  if (!data) throw new Error('Not a picture');
  const uri = await fileFromBase64(data);
  return save(uri, fileName, true).finally(() => dropFile(uri));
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
