import {type FetchedFile, type Folder} from '../files';

/** What the phone holds, by place; saved files lie at "folder/name". */
export const disk = new Map<string, string>();
export const opened: string[] = [];

/** Set by a test: what a server answers, and which folders take no file. */
export const server = {
  answer: (_url: string, _headers: Record<string, string>): Reply | Promise<Reply> =>
    reply(200, 'x'),
};
export const brokenFolders = new Set<Folder>();

interface Reply {
  status: number;
  body: string;
}
export const reply = (status: number, body: string): Reply => ({status, body});

let held = 0;
function hold(content: string): string {
  const uri = `held-${++held}`;
  disk.set(uri, content);
  return uri;
}

export const saveFolders: readonly Folder[] = ['downloads', 'cache'];

export const dropFile = async (uri: string): Promise<void> => void disk.delete(uri);

export async function fetchFile(
  url: string,
  headers: Record<string, string>,
): Promise<FetchedFile> {
  const {status, body} = await server.answer(url, headers);
  return {
    uri: hold(body),
    isWhole: body.length > 0,
    status,
    text: async () => body,
    head: async length => body.slice(0, length),
  };
}

export const fileFromBase64 = async (data: string): Promise<string> => hold(atob(data));

export async function saveFile(uri: string, name: string, folder: Folder): Promise<string> {
  if (brokenFolders.has(folder)) throw new Error('No room');
  disk.set(`${folder}/${name}`, disk.get(uri) ?? '');
  return `${folder}/${name}`;
}

export async function openFile(saved: string): Promise<void> {
  opened.push(saved);
  throw new Error('No app can show it');
}
