import {fromBase64} from './base64.web';
import {mediaTypeOf} from './fileNames';
import {type FetchedFile, type Folder, type Line} from './files';

export const saveFolders: readonly Folder[] = ['downloads'];

const hold = (blob: Blob) => URL.createObjectURL(blob);

/** The browser may still be reading a file that it was told to save or show. */
const DROP_DELAY = 60_000;

export async function dropFile(uri: string): Promise<void> {
  setTimeout(() => URL.revokeObjectURL(uri), DROP_DELAY);
}

export async function fetchFile(
  url: string,
  headers: Record<string, string>,
  {signal, onProgress}: Line,
): Promise<FetchedFile> {
  const reply = await fetch(url, {headers, signal});
  const watch = new TransformStream({
    transform(part, sink) {
      onProgress();
      sink.enqueue(part);
    },
  });
  const blob = await new Response(reply.body?.pipeThrough(watch)).blob();
  return {
    uri: hold(blob),
    isWhole: blob.size > 0,
    status: reply.status,
    text: () => blob.text(),
    head: length => blob.slice(0, length).text(),
  };
}

export const fileFromBase64 = async (data: string): Promise<string> =>
  hold(new Blob([fromBase64(data) as BlobPart], {type: 'image/png'}));

/** The browser puts it into its own folder, under a free name. */
export async function saveFile(uri: string, name: string, _folder: Folder): Promise<string> {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
  return uri;
}

/** Any other file a browser would only save once more. */
const SHOWN = /\.(pdf|png|jpe?g|gif|webp|txt)$/i;

export async function openFile(saved: string, name: string): Promise<void> {
  if (!SHOWN.test(name)) throw new Error('A browser can only save this file');
  const content = await (await fetch(saved)).blob();
  // As a page, which a server may call it, it would act in the name of the app.
  const shown = hold(content.slice(0, content.size, mediaTypeOf(name)));
  void dropFile(shown);
  if (!window.open(shown, '_blank')) throw new Error('The browser allows no new tab');
}
