/*
 * Plays the native side of the blob library with files on the computer's disk and calls through
 * the phone's own fetch. A download is written to a path the app names; on Android it can then be
 * copied into a media file and opened by that file's address, while an iPhone previews a path. The
 * systems share the fetching, and differ in how events are sent, how a full disk shows and what
 * opens a file.
 */
import {isUtf8} from 'node:buffer';
import {existsSync, writeFileSync} from 'node:fs';
import {readFile, rm, stat} from 'node:fs/promises';
import {extname, join} from 'node:path';
import {type RunningApp} from '../RunningApp';
import {disk} from './disk';
import {constants, type Modules, tells} from './modules';

const mediaStore = 'content://media/external_primary/downloads/';

/** What the phone has apps for, by the kinds that they ask for. */
const shownTypes: Partial<Record<string, string>> = {
  '.pdf': 'application/pdf',
  '.xlsx': 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
};

/** Files that are fetched, saved and opened, as react-native-blob-util does it on each phone. */
export function downloads(app: RunningApp): Modules {
  const {phone} = app;
  const room = disk(phone);
  const isIos = phone.system === 'ios';

  /** The paths of what Android's media store holds, by addresses that say nothing of them. */
  const media = phone.store('media');
  // Takes an address of the media store or a plain path; what the store does not know is returned
  // as it is.
  const pathOf = (file: string) => media.get(file) ?? file;

  const emit = (name: string, event: object) =>
    app.emit(`ReactNativeBlobUtil${name}`, isIos ? JSON.stringify(event) : event);

  /** An iPhone goes on as if all of it had found room. */
  function stream(path: string, content: Uint8Array) {
    try {
      room.write(path, content);
    } catch (error) {
      // Half of the content stays on the disk and no error reaches the app, so the size of the
      // file has to tell.
      if (!isIos) throw error;
    }
  }

  const lines = new Map<string, AbortController>();

  async function fetchBlob(
    {path}: {path: string},
    taskId: string,
    method: string,
    url: string,
    headers: Record<string, string>,
  ) {
    const line = new AbortController();
    // Entered before the call goes out, so that cancelRequest can abort it while the reply is
    // still awaited.
    lines.set(taskId, line);
    const reply = await phone.fetch(url, {method, headers, signal: line.signal});
    emit('State', {taskId, status: reply.status});
    // The file exists from here on, so a reply that breaks off in its body leaves an empty one.
    writeFileSync(path, '');
    const content = new Uint8Array(await reply.arrayBuffer());
    stream(path, content);
    emit('Progress', {taskId, written: content.length, total: content.length});
  }

  const show = (path: string) => {
    if (!phone.showsFiles || !existsSync(path)) throw new Error('No app installed');
    phone.shownElsewhere.push(path);
  };

  const ofAndroid = {
    async createMediaFile({name}: {name: string}) {
      // Numbers start at 1. The entry only ties an address to a path: this step creates the folder
      // but no file, which comes with writeToMediaFile.
      const address = mediaStore + (media.size + 1);
      media.set(address, join(room.folder('downloads'), name));
      return address;
    },
    writeToMediaFile: async (file: string, path: string) =>
      room.write(pathOf(file), await readFile(path)),
    async actionViewIntent(file: string, type: string, title: string | null) {
      if (title) throw new Error('Calling startActivity() from outside of an Activity');
      const path = pathOf(file);
      if (type !== shownTypes[extname(path)]) throw new Error(`No app installed for ${type}`);
      show(path);
    },
  };
  const ofIos = {
    // A question mark ends the path.
    presentPreview: async (address: string) => show(address.replace(/^file:\/\/|\?.*/g, '')),
  };

  return {
    ReactNativeBlobUtil: {
      ...constants({CacheDir: room.folder('cache'), DocumentDir: room.folder('documents')}),
      ...(isIos ? ofIos : ofAndroid),
      fetchBlob: tells(fetchBlob),
      cancelRequest: tells(async (taskId: string) => lines.get(taskId)?.abort()),
      exists: (file: string, tell: (exists: boolean) => void) =>
        setTimeout(tell, 0, existsSync(pathOf(file))),
      stat: tells(async (path: string) => ({size: String((await stat(path)).size)})),
      cp: tells(async (from: string, to: string) => room.copy(from, to)),
      unlink: tells((file: string) => rm(pathOf(file))),
      async readFile(path: string, encoding: 'ascii' | 'utf8') {
        const content = await readFile(path);
        // Bytes go out signed, so 0xE2 arrives as -30.
        if (encoding === 'ascii') return [...new Int8Array(content)];
        return isIos && !isUtf8(content) ? null : content.toString();
      },
      async slice(from: string, to: string, start: number, end: number) {
        // The end is exclusive, so 0 to 4 gives four bytes. On a full iPhone the path is returned
        // even though only half of them were written.
        stream(to, (await readFile(from)).subarray(start, end));
        return to;
      },
    },
  };
}
